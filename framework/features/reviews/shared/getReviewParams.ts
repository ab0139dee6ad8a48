/*
 * Supplies the request parameters for review lists and first loads the product review config when
 * the store has none. The public saga runs loadConfig through awaitBriefly and then selects the
 * parameters from the store.
 */
import { put, select, take } from 'typed-redux-saga';

import {
  fetchProductReviewConfigFailure,
  fetchProductReviewConfigRequest,
  fetchProductReviewConfigSuccess,
} from '@framework/core/app/actions';
import {
  selectIsProductReviewConfigExist,
  selectParamsForListOfReviewsRequest,
} from '@framework/core/app/selectors';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';

function* loadConfig(): Saga {
  // A request already in flight is not sent twice; the take below then picks up the result of that
  // first one.
  if (!(yield* select(selectIsRequestLoading(fetchProductReviewConfigRequest))))
    yield* put(fetchProductReviewConfigRequest());
  // A failure ends the wait just as a success does, otherwise a failed load would leave this saga
  // waiting for a later request.
  yield* take([fetchProductReviewConfigSuccess, fetchProductReviewConfigFailure]);
}

/** Without the market's settings reviews lack their ratings, and the start may have failed to load them. */
export function* getReviewParams(): Saga<ReturnType<typeof selectParamsForListOfReviewsRequest>> {
  if (!(yield* select(selectIsProductReviewConfigExist))) yield* awaitBriefly(loadConfig);
  return yield* select(selectParamsForListOfReviewsRequest);
}
