/*
 * Loads the user's latest order into the store and hands other sagas the checkout data drawn from
 * it. The fetch turns its own errors into a failure action, so the reading saga takes its answer
 * from the state, not from the fetch.
 */
import { call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { injectNetworkService } from '@framework/services/inject';

import { fetchUserLatestOrderFailure, fetchUserLatestOrderSuccess } from '../model/actions';
import {
  selectUserLastOrderIsLoaded,
  selectUserPreviousCheckoutData,
  type PreviousCheckoutData,
} from '../model/latestOrder';

export function* fetchUserLatestOrderSaga(): Saga {
  try {
    yield* put(fetchUserLatestOrderSuccess(yield* call(injectNetworkService().getUserLatestOrder)));
  } catch (error) {
    yield* put(fetchUserLatestOrderFailure(error));
  }
}

export function* getUserLatestOrderSaga(): Saga<PreviousCheckoutData | null> {
  const isLoaded = yield* select(selectUserLastOrderIsLoaded);
  // Nothing is requested when the order is loaded or the user isn't authorized; the state is then
  // read as it stands.
  if (!isLoaded && (yield* select(selectIsUserAuthorized)))
    yield* awaitBriefly(injectSagas().fetchUserLatestOrderSaga);
  return yield* select(selectUserPreviousCheckoutData);
}
