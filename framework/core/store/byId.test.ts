import { createReducer, type Action } from '@reduxjs/toolkit';

import { metaAction } from './actions';
import { addReducerIdToMeta, byIdReducer, removeReducerById } from './byId';

const add = metaAction<number>('ADD');
const reducer = byIdReducer('counters')(
  createReducer(0, (builder) => builder.addCase(add, (count, { payload }) => count + payload)),
);

const addTo = (reducerId: string, amount: number, stateBranchName = 'counters') =>
  addReducerIdToMeta({ add }, { stateBranchName, reducerId }).add(amount);
const remove = (reducerId: string, stateBranchName = 'counters') =>
  removeReducerById({ stateBranchName, reducerId });

it.each<[string, Action[], object]>([
  ['keeps a copy per id', [addTo('a', 1), addTo('b', 5), addTo('a', 1)], { a: 2, b: 5 }],
  ['ignores what is not addressed to it', [add(1), addTo('a', 1, 'other')], {}],
  ['removes one copy', [addTo('a', 1), addTo('b', 5), remove('a'), remove('b', 'other')], { b: 5 }],
])('%s', (_, actions, copies) => {
  const initial = reducer(undefined, { type: 'INIT' });
  const state = actions.reduce((current, action) => reducer(current, action), initial);

  expect(state).toEqual({ default: 0, ...copies });
});
