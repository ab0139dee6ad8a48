import { call, cancel, cancelled, delay, join, race, spawn } from 'typed-redux-saga';

import { patience } from '../constants/patience';
import type { Saga } from './types';
import { guarded } from './watchers';

function* wait<Result>(
  worker: () => Saga<Result>,
  takeLate?: (result: Result) => Saga,
): Saga<Result | undefined> {
  let isLate = false;
  let inTime: Result | undefined;
  const task = yield* spawn(
    guarded(function* sideRun(): Saga {
      const result = yield* call(worker);
      if (!isLate) inTime = result;
      else if (takeLate) yield* call(takeLate, result);
    }),
  );
  try {
    yield* race([join(task), delay(patience.ms)]);
  } finally {
    isLate = true;
    if (yield* cancelled()) yield* cancel(task);
  }
  return inTime;
}

/**
 * Waits three seconds at most for something that a screen can do without. When `worker` fails or takes
 * longer, the screen goes on with nothing, and `takeLate` gets a result that still comes.
 */
export function* awaitBriefly<Result>(
  worker: () => Saga<Result>,
  takeLate?: (result: Result) => Saga,
): Saga<Result | undefined> {
  // A call, because a cancelled saga that delegates to a `finally` with effects would run on.
  return yield* call(() => wait(worker, takeLate));
}
