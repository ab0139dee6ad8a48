import { useCallback, useEffect, useLayoutEffect } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '../registry';
import type { EntityId } from '../store/actions';
import { Counter } from '../utils/Counter';
import { clearErrorByActionType, clearSuccessByActionType } from './actions';
import { successSubscribers } from './reducers';

const SLICES = {
  error: { clearSlots: clearErrorByActionType, readers: new Counter() },
  success: { clearSlots: clearSuccessByActionType, readers: successSubscribers },
};

/**
 * Counts as a reader of a request's outcomes, which are forgotten when the last one unmounts. Returns the
 * way to clear them earlier.
 */
export function useSlotReader(slice: 'error' | 'success', key: string) {
  const { clearSlots, readers } = SLICES[slice];
  const store = useStore<RootState>();

  const clear = useCallback(
    (entityId?: EntityId | null) => {
      if (store.getState()[slice][key]) store.dispatch(clearSlots(key, entityId));
    },
    [store, slice, key, clearSlots],
  );

  // A layout effect, so that a request sent by the screen's own mount effect is recorded.
  useLayoutEffect(() => {
    readers.add(key);
    return () => readers.remove(key);
  }, [readers, key]);
  useEffect(
    () => () => {
      if (!readers.has(key)) clear();
    },
    [readers, key, clear],
  );

  return clear;
}
