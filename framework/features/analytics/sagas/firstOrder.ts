/*
 * Keeps the customer's first order id in the store, looked up by e-mail address. One entry point
 * fills it in when it is missing, the other refreshes it after a purchase, and both go through
 * refreshUserFirstOrderDataSaga. A shared counter lets only the most recently started refresh
 * write its result.
 */
import { call, put, select } from 'typed-redux-saga';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { hasErrorCode } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import {
  selectGuestCheckoutEmail,
  selectIsGuestAuthorized,
  selectIsUserAuthorized,
  selectUserEmail,
} from '@framework/core/user/selectors';
import type { OrderId } from '@framework/services/api/orders.types';
import { injectNetworkService } from '@framework/services/inject';

import { resetUserFirstOrderData, setUserFirstOrderData } from '../model/actions';
import { selectAnalyticsFirstOrderData } from '../model/selectors';

function* fetchFirstOrderId(email: string): Saga<OrderId | null> {
  const network = injectNetworkService();
  // Toggles that are not loaded count as off and select the older endpoint.
  const isV2 = (yield* select(selectFeatureToggles))?.isFeatureV2OrderApiEnabled;
  try {
    const answer = yield* call(
      isV2 ? network.getFirstOrderDataByEmailV2 : network.getFirstOrderDataByEmail,
      email,
    );
    return answer.order_id ?? null;
  } catch (error) {
    // An unknown order is a normal answer and becomes null, just like a response without an order
    // id. Other errors go up to the refresh saga, which logs them.
    if (hasErrorCode(error, 'ERROR_ORDER_NOT_FOUND')) return null;
    throw error;
  }
}

// Refreshes overlap, and a slow answer for an earlier e-mail must not become this customer's.
let latestRefresh = 0;

export function* refreshUserFirstOrderDataSaga(email: string): Saga {
  // If refresh 1 is still waiting when refresh 2 starts, the counter stands at 2, so the answer to
  // 1 fails the check below and is dropped.
  const refresh = ++latestRefresh;
  try {
    const orderId = yield* fetchFirstOrderId(email);
    if (refresh !== latestRefresh) return;
    // Null clears the stored data. After an error neither action is dispatched, so the store keeps
    // what it had.
    yield* put(orderId === null ? resetUserFirstOrderData() : setUserFirstOrderData({ orderId }));
  } catch (error) {
    yield* call(injectSagas().logAnalyticsErrorSaga, error);
  }
}

export function* fetchMissingFirstOrderDataSaga(): Saga {
  // Stored data ends the saga here, so repeated calls cause no further requests.
  if (yield* select(selectAnalyticsFirstOrderData)) return;
  const isSignedIn = yield* select(selectIsUserAuthorized);
  const email = yield* select(isSignedIn ? selectUserEmail : selectGuestCheckoutEmail);
  // With no address known there is nothing to look up, and no request is made.
  if (email) yield* call(injectSagas().refreshUserFirstOrderDataSaga, email);
}

export function* refreshFirstOrderDataAfterPurchaseSaga(): Saga {
  // Tests for a guest, where the saga above tests for a signed-in user. It does not look at stored
  // data, so the refresh runs even when an order id is already there.
  const isGuest = yield* select(selectIsGuestAuthorized);
  const email = yield* select(isGuest ? selectGuestCheckoutEmail : selectUserEmail);
  yield* call(injectSagas().refreshUserFirstOrderDataSaga, email ?? '');
}
