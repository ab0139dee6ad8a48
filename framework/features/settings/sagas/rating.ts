/*
 * Does the work behind the rating actions and reports each outcome as a success or failure action.
 */
import { call, delay, put, spawn } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import { storeReview } from '@framework/platform/storeReview';
import { injectUpdateService } from '@framework/services/inject';

import * as actions from '../model/actions';

// Time for the shopper to read her order's confirmation first.
const REVIEW_PROMPT_DELAY_MS = 3000;

export function* inAppReviewSaga(): Saga {
  try {
    if (yield* call(storeReview.isAvailable)) {
      yield* delay(REVIEW_PROMPT_DELAY_MS);
      // Spawned tasks are detached: a newer request can't cancel the prompt once started, and
      // success is reported without waiting for it. Without a review service, success is reported
      // at once.
      yield* spawn(guarded(storeReview.request));
    }
    yield* put(actions.inAppReviewSuccess());
  } catch (error) {
    yield* put(actions.inAppReviewFailure(error));
  }
}

export function* rateAppNavigationSaga(): Saga {
  try {
    yield* call(injectUpdateService().openAppReviewMarketplace);
    yield* put(actions.rateAppNavigationSuccess());
  } catch (error) {
    yield* put(actions.rateAppNavigationFailure(error));
  }
}
