import { call, select } from 'typed-redux-saga';

import type { RootState } from '../registry';
import { isDeepEqual } from '../utils/isDeepEqual';
import type { Saga } from './types';

/**
 * Reads again if the shopper has changed what the app holds while the answer was on its way. For what
 * the phone changes before the server knows, such as her favourites.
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
