/*
 * Asks the server to send a one-time code to the shopper, and later checks the code that was typed
 * in. Each exported saga turns an error from its steps into a failure action. A check succeeds
 * when the server accepts the code or the cart already counts the number as verified, and payment
 * method data that came along is saved before success is announced.
 */
import { call, put, select } from 'typed-redux-saga';

import {
  createCheckoutOtpInvalidError,
  createCheckoutOtpNotSentError,
  RequestError,
} from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import { sendOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import { selectCountryTwoLetterAbbreviation } from '@framework/core/user/selectors';
import { selectShoppingCartToken } from '@framework/features/bag/model/selectors';
import { injectNetworkService } from '@framework/services/inject';

import {
  getCheckoutOtpFailure,
  getCheckoutOtpSuccess,
  verifyCheckoutOtpFailure,
  verifyCheckoutOtpRequest,
  verifyCheckoutOtpSuccess,
} from '../model/actions';

export function* getCheckoutOtpSaga(): Saga {
  try {
    const isSent = yield* call(injectNetworkService().getCheckoutOtp);
    if (!isSent) throw new RequestError(createCheckoutOtpNotSentError());
    yield* put(getCheckoutOtpSuccess());
  } catch (error) {
    yield* put(getCheckoutOtpFailure(error));
  }
}

/** A code works once, so at another try the cart tells whether it was right. */
function* findProof(): Saga<true | undefined> {
  const country = yield* select(selectCountryTwoLetterAbbreviation);
  const cartToken = yield* select(selectShoppingCartToken);
  // The flag comes from a new answer, not from the store. False, null and a missing attribute all
  // become undefined, which means no proof.
  const { cart } = yield* call(injectNetworkService().getAggregatedInformation, country, cartToken);
  return cart.extension_attributes?.mobile_number_verified || undefined;
}

export function* verifyCheckoutOtpSaga({
  payload: { otpCode, paymentMethodDataToSave },
}: ReturnType<typeof verifyCheckoutOtpRequest>): Saga {
  try {
    // The key contains the code, so another code makes another key.
    const isRight = yield* sendOnce<boolean>(
      `checkout code ${otpCode}`,
      () => injectNetworkService().verifyCheckoutOtp(otpCode),
      findProof,
    );
    // The shopper enters a right code again if the payment method could not be saved after the first time.
    if (!isRight && !(yield* findProof())) throw new RequestError(createCheckoutOtpInvalidError());
    // An error from this step ends in the failure action even though the code was right.
    if (paymentMethodDataToSave)
      yield* call(injectSagas().savePaymentMethodSuccessFlowSaga, paymentMethodDataToSave);
    yield* put(verifyCheckoutOtpSuccess());
  } catch (error) {
    yield* put(verifyCheckoutOtpFailure(error));
  }
}
