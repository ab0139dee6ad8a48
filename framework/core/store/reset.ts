/*
 * Lets one action send chosen slices back to their initial state, through a wrapper that knows its
 * slice's name.
 */
import { createAction, type Reducer } from '@reduxjs/toolkit';

import type { RootState } from '../registry';

export const resetStoresToInitialState = createAction<{
  /** The slices that survive; every other one is reset. */
  pickStates?: readonly (keyof RootState)[];
  /** The slices that are reset. */
  omitStates?: readonly (keyof RootState)[];
}>('RESET_STORES_TO_INITIAL_STATE');

export function addResetActionHandler(reducer: Reducer, sliceName: string): Reducer {
  const isListedIn = (names: readonly string[]) => names.includes(sliceName);

  return (state: unknown, action): unknown => {
    if (!resetStoresToInitialState.match(action)) return reducer(state, action);
    const { pickStates, omitStates = [] } = action.payload;
    // With `pickStates: ['app']` every slice but `app` is reset; with `omitStates: ['userData']`
    // just that one. A name in both lists is reset, and an empty payload resets nothing.
    const isReset = (pickStates && !isListedIn(pickStates)) || isListedIn(omitStates);
    return reducer(isReset ? undefined : state, action);
  };
}
