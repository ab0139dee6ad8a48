/*
 * Checks that one slice reducer can serve many independent copies, held by reducer id next to a
 * `default` one. Each case folds a list of actions over the initial state and compares the whole
 * result, so a copy too many fails as well as a wrong count.
 */
import { createReducer, type Action } from '@reduxjs/toolkit';

import { metaAction, requestActions } from './actions';
import { addReducerIdToMeta, byIdReducer, removeReducerById } from './byId';

const add = metaAction<number>('ADD');
const [, answered] = requestActions<void, number>('COUNT');
const reducer = byIdReducer('counters')(
  createReducer(0, (builder) =>
    builder
      .addCase(add, (count, { payload }) => count + payload)
      .addCase(answered, (_, { payload }) => payload),
  ),
);

const addTo = (reducerId: string, amount: number, stateBranchName = 'counters') =>
  addReducerIdToMeta({ add }, { stateBranchName, reducerId }).add(amount);
const answer = (reducerId: string): Action =>
  addReducerIdToMeta({ answered }, { stateBranchName: 'counters', reducerId }).answered(1);
const remove = (reducerId: string, stateBranchName = 'counters') =>
  removeReducerById({ stateBranchName, reducerId });

// In the first case `a` goes 0 + 1 + 1 = 2 while `b` goes 0 + 5 = 5, since each copy starts from
// the reducer's own initial 0. In the last, an answer let through would bring `a` back as 1.
it.each<[string, Action[], object]>([
  ['keeps a copy per id', [addTo('a', 1), addTo('b', 5), addTo('a', 1)], { a: 2, b: 5 }],
  ['ignores what is not addressed to it', [add(1), addTo('a', 1, 'other')], {}],
  ['removes one copy', [addTo('a', 1), addTo('b', 5), remove('a'), remove('b', 'other')], { b: 5 }],
  [
    'leaves a removed copy gone when its answer comes',
    [addTo('a', 5), remove('a'), answer('a')],
    {},
  ],
])('%s', (_, actions, copies) => {
  const initial = reducer(undefined, { type: 'INIT' });
  const state = actions.reduce((current, action) => reducer(current, action), initial);

  // `default` stays 0 in every case, because no action here is addressed to it.
  expect(state).toEqual({ default: 0, ...copies });
});
