/*
 * Gives a component one request's slots from the error or success slice, and a function that
 * clears them.
 */
import { useCallback, useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';

import type { RootState } from '../registry';
import type { EntityId } from '../store/actions';
import { clearErrorByActionType, clearSuccessByActionType } from './actions';

const CLEAR_ACTIONS = { error: clearErrorByActionType, success: clearSuccessByActionType };

/** A request's outcomes, which are forgotten when the reader unmounts. */
export function useSlots<Slice extends 'error' | 'success'>(slice: Slice, key: string) {
  const store = useStore<RootState>();
  const slots = useSelector((state: RootState) => state[slice][key] as RootState[Slice][string]);

  // Reads the store when called, not the rendered `slots`, so its identity survives slot changes.
  // Otherwise the cleanup below would clear each new outcome.
  const clear = useCallback(
    (entityId?: EntityId | null) => {
      if (store.getState()[slice][key]) store.dispatch(CLEAR_ACTIONS[slice](key, entityId));
    },
    [store, slice, key],
  );
  useEffect(() => () => clear(), [clear]);

  return [slots, clear] as const;
}
