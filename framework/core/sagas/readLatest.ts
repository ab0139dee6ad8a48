import { call, select } from 'typed-redux-saga';

import type { RootState } from '../registry';
import { isDeepEqual } from '../utils/isDeepEqual';
import type { Saga } from './types';

/**
 * Reads what other answers change too, such as a list that she edits. If the app holds something else
 * by the time this answer comes, that is newer, so it reads again.
 */
export function* readLatest<Result>(
  selectHeld: (state: RootState) => unknown,
  read: () => Promise<Result> | Saga<Result>,
): Saga<Result> {
  for (;;) {
    const before = yield* select(selectHeld);
    const isLatest = function* () {
      return isDeepEqual(before, yield* select(selectHeld));
    };
    try {
      const answer = (yield* call(read)) as Result;
      if (yield* isLatest()) return answer;
    } catch (error) {
      if (yield* isLatest()) throw error;
    }
  }
}
