import { call } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';

/** Reads the totals after a change. Even one that has failed may have been carried out. */
export function* withFreshTotals<Result>(change: () => Saga<Result>): Saga<Result> {
  const refresh = () => call(injectSagas().eGiftUpdateTotalsSaga);
  try {
    const result = yield* change();
    yield* refresh();
    return result;
  } catch (error) {
    yield* refresh();
    throw error;
  }
}
