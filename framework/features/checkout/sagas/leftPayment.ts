import { call, delay, put, race, take } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import type { CartToken } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import {
  fetchSetAppleTokenRequest,
  leavePaymentPage,
  placeOrderFailure,
  placeOrderRequest,
} from '../model/actions';
import { createOrderedMeanwhileError } from '../model/errors';

const FIRST_WAIT_MS = 2000;
const LONGEST_WAIT_MS = 60_000;

/** The cart stays locked for as long as the provider may still take the payment. */
function* tellIfOrdered(cartToken: CartToken): Saga {
  for (let wait = FIRST_WAIT_MS; wait <= LONGEST_WAIT_MS; wait *= 2) {
    const { cart } = yield* call(injectNetworkService().getCartInfo, cartToken);
    const isOrdered = cart.items?.length === 0;
    if (isOrdered) yield* put(placeOrderFailure(createOrderedMeanwhileError()));
    if (isOrdered || !cart.extension_attributes?.is_locked) return;
    yield* delay(wait);
  }
}

/** She may have paid before she left the provider's page, and must not simply pay again. */
export function* followLeftPaymentSaga({
  payload: cartToken,
}: ReturnType<typeof leavePaymentPage>): Saga {
  try {
    yield* race([
      call(tellIfOrdered, cartToken),
      take([placeOrderRequest.type, fetchSetAppleTokenRequest.type]),
    ]);
  } catch {
    // The next payment looks at the cart too.
  }
}
