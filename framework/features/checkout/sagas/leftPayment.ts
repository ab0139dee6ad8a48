import { call, delay, put, race, take } from 'typed-redux-saga';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import type { CartToken } from '@framework/services/api/cart.types';

import {
  fetchSetAppleTokenSuccess,
  leavePaymentPageFailure,
  leavePaymentPageRequest,
  leavePaymentPageSuccess,
  placeOrderSuccess,
} from '../model/actions';
import { createUnknownOutcomeError } from '../model/errors';

const WAITS_MS = [0, 2000, 4000, 8000, 16_000, 32_000];

/** The cart stays locked for as long as the provider may still take the payment. */
function* waitForOrder(cartToken: CartToken): Saga<boolean> {
  for (const wait of WAITS_MS) {
    yield* delay(wait);
    try {
      const { cart } = yield* call(injectSagas().checkIsShoppingCartLockedSaga, cartToken);
      return cart.items?.length === 0;
    } catch (error) {
      // An order empties the bag, but takes the cart of a top-up away.
      if (cartToken && hasErrorCode(error, 'ERROR_CART_NOT_FOUND')) return true;
    }
  }
  return false;
}

/** The shopper may have paid before she left the provider's page, and must not simply pay again. */
export function* followLeftPaymentSaga({
  payload: cartToken,
}: ReturnType<typeof leavePaymentPageRequest>): Saga {
  const { hasOrdered } = yield* race({
    hasOrdered: call(waitForOrder, cartToken),
    // The order of another payment empties the cart too. One that fails says nothing of this one.
    next: take([placeOrderSuccess.type, fetchSetAppleTokenSuccess.type]),
  });
  yield* put(
    hasOrdered
      ? leavePaymentPageFailure(createUnknownOutcomeError('The provider’s page was left early'))
      : leavePaymentPageSuccess(),
  );
}
