/*
 * Picks the first slot of a request that holds an error, and offers a lookup by entity and a way
 * to clear. While a component with `isHolder` is mounted, its key is counted in `holders`, where
 * `isErrorHeld` looks it up.
 */
import { useLayoutEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';

import type { RootState } from '../registry';
import type { EntityId } from '../store/actions';
import { Counter } from '../utils/Counter';
import type { ErrorSlot } from './reducers';
import { getRequestKey, type RequestRef } from './requestKey';
import { useSlotReader } from './useSlotReader';

const NO_ERROR: ErrorSlot = { error: null, entityId: null };

const holders = new Counter();

/** Whether a mounted screen shows the request's error for as long as it stands. */
export const isErrorHeld = (request: RequestRef) => holders.has(getRequestKey(request));

export function useRequestError(request: RequestRef, isHolder = true) {
  const key = getRequestKey(request);
  const slots = useSelector((state: RootState) => state.error[key]);
  const clearError = useSlotReader('error', key);

  // A layout effect, so that the key is already counted when the passive effects of the same
  // commit ask `isErrorHeld`.
  useLayoutEffect(() => {
    if (!isHolder) return undefined;
    holders.add(key);
    return () => holders.remove(key);
  }, [isHolder, key]);

  return useMemo(
    () => ({
      ...(Object.values(slots ?? {}).find((slot) => slot?.error) ?? NO_ERROR),
      clearError,
      getErrorStateByEntityId: (id: EntityId) => slots?.[id] ?? NO_ERROR,
    }),
    [slots, clearError],
  );
}
