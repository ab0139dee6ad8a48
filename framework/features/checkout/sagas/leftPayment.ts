import { call, delay, put, race, take } from 'typed-redux-saga';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import type { Saga } from '@framework/core/sagas/types';
import type { CartToken } from '@framework/services/api/cart.types';

import {
  fetchSetAppleTokenSuccess,
  leavePaymentPageFailure,
  leavePaymentPageRequest,
  leavePaymentPageSuccess,
  placeOrderSuccess,
} from '../model/actions';
import { readUnpaidCart } from '../shared/placement';

const WAITS_MS = [0, 2000, 4000, 8000, 16_000, 32_000];

/** The cart stays locked for as long as the provider may still take the payment. */
function* awaitUnpaidCart(cartToken: CartToken): Saga {
  for (const wait of WAITS_MS) {
    yield* delay(wait);
    try {
      yield* call(readUnpaidCart, cartToken);
      return;
    } catch (error) {
      if (hasErrorCode(error, 'ERROR_ORDER_OUTCOME_UNKNOWN')) throw error;
    }
  }
}

/** The shopper may have paid before she left the provider's page, and must not simply pay again. */
export function* followLeftPaymentSaga({
  payload: cartToken,
}: ReturnType<typeof leavePaymentPageRequest>): Saga {
  try {
    yield* race([
      call(awaitUnpaidCart, cartToken),
      // The order of another payment empties the cart too. One that fails says nothing of this one.
      take([placeOrderSuccess.type, fetchSetAppleTokenSuccess.type]),
    ]);
    yield* put(leavePaymentPageSuccess());
  } catch (error) {
    yield* put(leavePaymentPageFailure(error));
  }
}
