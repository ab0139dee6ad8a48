/*
 * Ties the copies of a slice to the components that read them. A reader counts itself in under its
 * reducer id while mounted, and on leaving gives up its place and asks for the copy to be removed.
 * The count lives in one module-wide counter, outside the store, so changing it draws nothing
 * again.
 */
import { useLayoutEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import type { RootState } from '../registry';
import { Counter } from '../utils/Counter';
import type { EntityId } from './actions';
import { addReducerIdToMeta, removeReducerById, type ReducerAddress } from './byId';

type Address = ReducerAddress<keyof RootState>;

const subscribers = new Counter();

export function useCurrentActions<Creators extends object>(
  actionCreators: Creators,
  { reducerId, stateBranchName }: Address,
): Creators {
  // The address is taken apart into its two values, so a caller may pass a fresh object on each
  // render. `actionCreators` must keep its identity, or the bound creators are made anew each
  // time.
  return useMemo(
    () => addReducerIdToMeta(actionCreators, { reducerId, stateBranchName }),
    [actionCreators, reducerId, stateBranchName],
  );
}

/** Removes one copy of a slice, unless something still reads it. */
export function useClearCurrentData({ reducerId, stateBranchName }: Address) {
  const dispatch = useDispatch();
  // These callbacks have to stay the same between renders: the reader's effect below depends on
  // `clearCurrentData`, and a new one would run its cleanup.
  return useMemo(() => {
    const getIsDataCouldBeCleared = () => !subscribers.has(String(reducerId));
    const clearCurrentData = () => {
      if (getIsDataCouldBeCleared()) dispatch(removeReducerById({ stateBranchName, reducerId }));
    };
    return { getIsDataCouldBeCleared, clearCurrentData };
  }, [dispatch, reducerId, stateBranchName]);
}

/** Reads one copy of a slice, and removes the copy when its last reader unmounts. */
export function useCurrentDataSelector<Result>(
  selector: (state: RootState, id: EntityId) => Result,
  {
    reducerId,
    stateBranchName,
    disableAutoCleanup = false,
  }: Address & { disableAutoCleanup?: boolean },
): Result {
  const { clearCurrentData } = useClearCurrentData({ reducerId, stateBranchName });

  useLayoutEffect(() => {
    subscribers.add(String(reducerId));
    return () => {
      // The place is given up before the check, which looks at the same counter; the other way
      // round, this reader would still find itself there.
      subscribers.remove(String(reducerId));
      if (!disableAutoCleanup) clearCurrentData();
    };
  }, [reducerId, clearCurrentData, disableAutoCleanup]);

  // Until a copy exists the selector gets `default`, and so reads the initial state.
  return useSelector((state: RootState) =>
    selector(state, Object.hasOwn(state[stateBranchName], reducerId) ? reducerId : 'default'),
  );
}
