/*
 * Connects the rating requests to their workers. A newer request cancels a worker still running,
 * which restarts the delay before the review prompt.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeLatest } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* inAppReviewRootSaga(): Saga {
  yield* takeLatest(actions.inAppReviewRequest, injectSagas().inAppReviewSaga);
}

export function* rateAppNavigationRootSaga(): Saga {
  yield* takeLatest(actions.rateAppNavigationRequest, injectSagas().rateAppNavigationSaga);
}
