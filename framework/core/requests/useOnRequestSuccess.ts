import { useUpdateEffect } from '../hooks/useUpdateEffect';
import type { EntityId } from '../store/actions';
import type { Slots, SuccessSlot } from './reducers';
import { getRequestKey, type RequestRef } from './requestKey';
import { useSlots } from './useSlots';

const NO_RESULT: SuccessSlot<never> = { data: null, success: null, entityId: null };

/** Every mounted listener hears every success of the request; see also `useOwnRequest`. */
export function useOnRequestSuccess<Result>(
  request: RequestRef<Result>,
  onSuccess?: (data: Result, entityId: EntityId | null) => void,
  clearOnHandle = true,
) {
  const key = getRequestKey(request);
  const [untypedSlots, clearSuccessStatus] = useSlots('success', key);
  const slots = (untypedSlots ?? {}) as Slots<SuccessSlot<Result>>;
  const settled = Object.values(slots).find((slot) => slot?.success != null);

  useUpdateEffect(() => {
    if (!settled) return;
    // Cleared first: the callback may send the request again and have it answered at once.
    if (clearOnHandle) clearSuccessStatus(settled.entityId);
    if (settled.success) onSuccess?.(settled.data as Result, settled.entityId);
  }, [settled]);

  return {
    success: settled?.success ?? null,
    data: settled?.data ?? null,
    clearSuccessStatus,
    getSuccessStateByEntityId: (id: EntityId): SuccessSlot<Result> => slots[id] ?? NO_RESULT,
  };
}
