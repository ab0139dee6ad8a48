import { createAction, type Action, type Reducer } from '@reduxjs/toolkit';

import { getRequestPhase } from '../requests/requestKey';
import { mapTable } from '../utils/mapTable';
import type { EntityId, MetaActionCreator, RequestMeta } from './actions';

export interface ReducerAddress<Branch extends string = string> {
  stateBranchName: Branch;
  reducerId: EntityId;
}

/** One copy of a slice per reducer id. `default` only ever holds the initial state. */
export type ById<State> = { default: State } & Record<EntityId, State | undefined>;

const isAnswer = (action: Action) => !['REQUEST', undefined].includes(getRequestPhase(action));

export const removeReducerById = createAction<ReducerAddress>('REMOVE_REDUCER_BY_ID');

export const byIdReducer =
  (stateBranchName: string) =>
  <State>(reducer: Reducer<State>): Reducer<ById<State>> =>
  (
    state = { default: reducer(undefined, { type: '@@byId/INIT' }) },
    action: Action & { meta?: RequestMeta },
  ) => {
    if (removeReducerById.match(action)) {
      if (action.payload.stateBranchName !== stateBranchName) return state;
      const { [action.payload.reducerId]: _removed, ...rest } = state;
      return { ...rest, default: state.default };
    }

    const id = action.meta?.reducerId;
    if (!id || action.meta?.stateBranchName !== stateBranchName) return state;
    // An answer that comes after the last reader has left must not bring the copy back.
    if (!state[id] && isAnswer(action)) return state;
    const copy = reducer(state[id], action);
    return copy === state[id] ? state : { ...state, [id]: copy };
  };

/** The same creators, with every action they make addressed to one copy of a slice. */
export function addReducerIdToMeta<Creators extends object>(
  actionCreators: Creators,
  { stateBranchName, reducerId }: ReducerAddress,
): Creators {
  const address = { stateBranchName, reducerId };
  return mapTable(actionCreators, (creator: MetaActionCreator<unknown>) => {
    const bound = (payload: unknown, meta?: RequestMeta) => {
      const action = creator(payload, meta);
      return { ...action, meta: { ...action.meta, ...address } };
    };
    // `meta` on the creator lets the request hooks find this copy's request key.
    return Object.assign(bound, creator, { meta: address });
  });
}
