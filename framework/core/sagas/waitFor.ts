import { select, take } from 'typed-redux-saga';

import type { RootState } from '../registry';
import { selectIsRequestLoading } from '../requests/selectors';
import type { Saga } from './types';

export function* waitFor(condition: (state: RootState) => unknown): Saga {
  while (!(yield* select(condition))) yield* take('*');
}

export function* waitForLoadingCompleted({ type }: { type: string }): Saga {
  const selectIsLoading = selectIsRequestLoading({ type });
  yield* waitFor((state) => !selectIsLoading(state));
}
