/*
 * Exchanges card details for a token, and either saves the card with it or just checks that the
 * exchange works. Both uses go through tokenizeCreditCardSaga, which first makes sure that the
 * public key has been asked for. Sagas are reached through injectSagas, so a replacement in the
 * registry takes effect here too. Saving lets errors through to its caller, while validation turns
 * them into an action.
 */
import { call, put, select } from 'typed-redux-saga';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectShoppingCartToken } from '@framework/features/bag/model/selectors';
import {
  fetchPaymentMethodConfigRequest,
  validateCardTokenizationFailure,
  validateCardTokenizationRequest,
  validateCardTokenizationSuccess,
} from '@framework/features/checkout/model/actions';
import type { SavedPaymentMethod } from '@framework/features/checkout/model/payment';
import { selectCreditCardPublicKey } from '@framework/features/checkout/model/selectors/paymentMethods';
import { injectCheckoutService, injectNetworkService } from '@framework/services/inject';
import type { CardToken } from '@framework/services/payments/cardTokens';

import {
  prepareCreditCardRequestPayload,
  prepareCreditCardTokenRequestPayload,
  prepareCreditCardTokenSaveRequestPayload,
} from '../model/payloads';
import type { CardRequest } from '../model/types';

/**
 * Errors from the tokenization are not caught here, so a caller has to handle them.
 */
export function* tokenizeCreditCardSaga(cardRequest: CardRequest): Saga<CardToken> {
  // The config is fetched just when the store has no key yet. `call` waits for that saga to end,
  // whereas dispatching the request would go on at once.
  if (!(yield* select(selectCreditCardPublicKey))) {
    yield* call(
      injectSagas().fetchPaymentMethodConfigSaga,
      fetchPaymentMethodConfigRequest(PaymentMethodCode.CreditCard),
    );
  }
  // Read again because the config saga returns nothing and reports through the store.
  const publicKey = yield* select(selectCreditCardPublicKey);
  // The arrow function calls the service as a method, so `this` stays the service; `call` with the
  // bare function would run it without one.
  return yield* call(() =>
    injectCheckoutService().tokenizeCreditCard(
      publicKey,
      prepareCreditCardTokenRequestPayload(cardRequest),
    ),
  );
}

/** The returned `payload` holds the only three numbers of the card that stay on the device. */
export function* saveCreditCardSaga(cardRequest: CardRequest): Saga<SavedPaymentMethod> {
  // Read before the tokenization, so the save uses the cart that was current when it began.
  const cartToken = yield* select(selectShoppingCartToken);
  const card = yield* call(injectSagas().tokenizeCreditCardSaga, cardRequest);
  // Runs after the exchange because its payload is built from the token; if the exchange throws,
  // nothing is saved.
  const answer = yield* call(
    injectNetworkService().savePaymentMethod,
    prepareCreditCardTokenSaveRequestPayload(card, cardRequest),
    cartToken,
  );
  // The answer is spread first, so a `payload` of its own is replaced as a whole. Number turns an
  // expiry month of '07' into 7.
  return {
    ...answer,
    payload: {
      expiration_month: Number(card.expiry_month),
      expiration_year: Number(card.expiry_year),
      last_4_numbers: Number(card.last4),
    },
  };
}

/**
 * A trial run: the token is dropped, and the outcome is told by one of two actions. Success hands
 * back the payload of the request unchanged.
 */
export function* validateCardTokenizationSaga({
  payload,
}: ReturnType<typeof validateCardTokenizationRequest>): Saga {
  try {
    yield* call(injectSagas().tokenizeCreditCardSaga, prepareCreditCardRequestPayload(payload));
    yield* put(validateCardTokenizationSuccess(payload));
  } catch (error) {
    yield* put(validateCardTokenizationFailure(error));
  }
}
