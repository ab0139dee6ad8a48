import { useSelector } from 'react-redux';

import { useUpdateEffect } from '../hooks/useUpdateEffect';
import type { RootState } from '../registry';
import type { EntityId } from '../store/actions';
import type { Slots, SuccessSlot } from './reducers';
import { getRequestKey, type RequestRef } from './requestKey';
import { useSlotReader } from './useSlotReader';

const findSuccess = (slots: Slots<SuccessSlot> = {}) =>
  Object.values(slots).find((slot) => slot?.success);

/** A success that has been cleared draws nothing again. */
const isNoNews = (heard?: SuccessSlot, now?: SuccessSlot) => !now || now === heard;

/** Every mounted listener hears every success of the request; see also `useOwnRequest`. */
export function useOnRequestSuccess<Result>(
  request: RequestRef<Result>,
  onSuccess: (data: Result, entityId: EntityId | null) => void,
  clearOnHandle = true,
): void {
  const key = getRequestKey(request);
  const clearSuccess = useSlotReader('success', key);
  const heard = useSelector((state: RootState) => findSuccess(state.success[key]), isNoNews);

  useUpdateEffect(() => {
    if (!heard) return;
    // Cleared first: the callback may send the request again and have it answered at once.
    if (clearOnHandle) clearSuccess(heard.entityId);
    onSuccess(heard.data as Result, heard.entityId);
  }, [heard]);
}
