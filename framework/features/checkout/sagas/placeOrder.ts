/*
 * Places the order for the cart in the store and, in a separate saga, clears what the store still
 * holds of the shopper's cart and payment. Placing is a fixed chain: what startPayment gives feeds
 * sendPlacement, and its result feeds both the reading of the order and the success action. An
 * error at any step skips the rest and ends in the failure action.
 */
import { call, put, select } from 'typed-redux-saga';

import { LoyaltyPaymentMethodCode } from '@framework/core/constants/payment';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { resetStoresToInitialState } from '@framework/core/store/reset';
import {
  fetchSavedPaymentMethodsRequest,
  resetPaymentsData,
  resetUserDetails,
} from '@framework/core/user/actions';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { removeShoppingCart } from '@framework/features/bag/model/actions';
import { selectShoppingCartToken } from '@framework/features/bag/model/selectors';
import { eGiftFetchLinkedRequest } from '@framework/features/egift/model/actions';
import { injectNetworkService } from '@framework/services/inject';

import {
  placeOrderFailure,
  placeOrderSuccess,
  resetUserShoppingCartDataFailure,
  resetUserShoppingCartDataRequest,
  resetUserShoppingCartDataSuccess,
} from '../model/actions';
import { selectIsGiftCardLinked } from '../model/selectors/eGift';
import {
  selectIsCartAmountFullyRedeemedByEgiftPlusIlvo,
  selectIsCartAmountFullyRedeemedByIlvo,
} from '../model/selectors/loyalty';
import { markOutOfStockProducts } from '../shared/errors';
import {
  completeBillingFromShipping,
  fetchPlacedOrder,
  sendPlacement,
  startPayment,
} from '../shared/placement';

/**
 * Catches nothing itself, so when it fails during placeOrderSaga the order is not sent.
 */
export function* saveLoyaltyPaymentMethodSaga(): Saga {
  const cartToken = yield* select(selectShoppingCartToken);
  yield* call(
    injectNetworkService().saveLoyaltyPaymentMethod,
    { payment_method: LoyaltyPaymentMethodCode.Ilvo },
    cartToken,
  );
}

/** When points alone leave nothing to pay, the cart's method must say so. */
function* settlePaymentByPoints(): Saga {
  // A total covered by eGift card and points together keeps its method, and the check for points
  // alone is not reached.
  if (yield* select(selectIsCartAmountFullyRedeemedByEgiftPlusIlvo)) return;
  if (yield* select(selectIsCartAmountFullyRedeemedByIlvo))
    yield* call(injectSagas().saveLoyaltyPaymentMethodSaga);
}

export function* placeOrderSaga(): Saga {
  try {
    const start = yield* startPayment();
    // Has to come before sendPlacement, so that the order goes out with the method that really
    // pays for it.
    yield* settlePaymentByPoints();
    yield* completeBillingFromShipping();
    const placement = yield* sendPlacement(start);
    yield* fetchPlacedOrder(placement);
    yield* put(placeOrderSuccess(placement));
  } catch (error) {
    // The marks are set before the failure action, so whoever reacts to that action finds them in
    // place.
    yield* markOutOfStockProducts(error);
    yield* call(injectSagas().sendCustomerFacingErrorCheckoutEventSaga, error);
    yield* put(placeOrderFailure(error));
  }
}

export function* resetUserShoppingCartDataSaga({
  payload: { isVirtualCart },
}: ReturnType<typeof resetUserShoppingCartDataRequest>): Saga {
  try {
    if (yield* select(selectIsUserAuthorized)) {
      if (!isVirtualCart) yield* put(removeShoppingCart());
      yield* put(fetchSavedPaymentMethodsRequest());
      // The order may have spent from the linked eGift card, or topped it up.
      if (yield* select(selectIsGiftCardLinked)) yield* put(eGiftFetchLinkedRequest());
    } else {
      if (!isVirtualCart) {
        // The bag is left out of this reset for a guest.
        yield* put(resetStoresToInitialState({ omitStates: ['shoppingCart'] }));
        yield* put(resetUserDetails());
      }
      // Runs for a virtual cart too, so a guest's payment data goes even when the rest of the
      // store stays.
      yield* put(resetPaymentsData());
    }
    yield* put(resetUserShoppingCartDataSuccess());
  } catch (error) {
    yield* put(resetUserShoppingCartDataFailure(error));
  }
}
