import { useMemo } from 'react';

import type { EntityId } from '../store/actions';
import type { ErrorSlot } from './reducers';
import { getRequestKey, type RequestRef } from './requestKey';
import { useSlots } from './useSlots';

const NO_ERROR: ErrorSlot = { error: null, entityId: null };

export function useRequestError(request: RequestRef) {
  const [slots, clearError] = useSlots('error', getRequestKey(request));

  return useMemo(
    () => ({
      ...(Object.values(slots ?? {}).find((slot) => slot?.error) ?? NO_ERROR),
      clearError,
      getErrorStateByEntityId: (id: EntityId) => slots?.[id] ?? NO_ERROR,
    }),
    [slots, clearError],
  );
}
