import { call, put } from 'typed-redux-saga';

import {
  createCheckoutOtpInvalidError,
  createCheckoutOtpNotSentError,
  RequestError,
} from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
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

export function* verifyCheckoutOtpSaga({
  payload: { otpCode, paymentMethodDataToSave },
}: ReturnType<typeof verifyCheckoutOtpRequest>): Saga {
  try {
    const isRight = yield* call(injectNetworkService().verifyCheckoutOtp, otpCode);
    if (!isRight) throw new RequestError(createCheckoutOtpInvalidError());
    if (paymentMethodDataToSave)
      yield* call(injectSagas().savePaymentMethodSuccessFlowSaga, paymentMethodDataToSave);
    yield* put(verifyCheckoutOtpSuccess());
  } catch (error) {
    yield* put(verifyCheckoutOtpFailure(error));
  }
}
