/*
 * Lets a saga wait for a store state, checked at once and then after each action.
 */
import { select, take } from 'typed-redux-saga';

import type { RootState } from '../registry';
import type { RequestRef } from '../requests/requestKey';
import { selectIsRequestLoading } from '../requests/selectors';
import type { Saga } from './types';

export function* waitFor(condition: (state: RootState) => unknown): Saga {
  while (!(yield* select(condition))) yield* take('*');
}

/**
 * Returns at once when nothing is loading, so dispatch the request first.
 */
export function* waitForLoadingCompleted(request: RequestRef): Saga {
  const selectIsLoading = selectIsRequestLoading(request);
  yield* waitFor((state) => !selectIsLoading(state));
}
