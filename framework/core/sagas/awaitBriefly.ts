import { call, cancel, cancelled, delay, join, race, spawn } from 'typed-redux-saga';

import { PATIENCE_MS } from '../constants/patience';
import type { Saga } from './types';
import { guarded } from './watchers';

/**
 * Waits a little for what a screen can do without, and gives its result. When that takes longer the
 * screen goes on with nothing, and `worker` stores its answer by itself when it comes.
 */
export function* awaitBriefly<Args extends unknown[], Result>(
  worker: (...args: Args) => Saga<Result>,
  ...args: Args
): Saga<Result | undefined> {
  let result: Result | undefined;
  const task = yield* spawn(
    guarded(function* sideRun(): Saga {
      result = yield* call(worker, ...args);
    }),
  );
  try {
    yield* race([join(task), delay(PATIENCE_MS)]);
  } finally {
    if (yield* cancelled()) yield* cancel(task);
  }
  return result;
}
