import { injectSagas } from '@framework/core/registry';
import { appStateChannel } from '@framework/core/sagas/appStateChannel';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeEveryMulticast, takeLeading } from '@framework/core/sagas/watchers';
import { logoutRequest } from '@framework/core/user/actions';

import * as actions from '../model/actions';
import {
  getBiometricSensorsRequest,
  getUserEmailIsExistRequest,
  toggleBiometricRequest,
} from '../model/biometrics';

export function* authRootSaga(): Saga {
  const sagas = injectSagas();
  yield* takeEvery(actions.appleLoginRequest, sagas.appleLoginSaga);
  yield* takeEveryMulticast(appStateChannel, sagas.appleTokenRevokeSaga);
  yield* takeEvery(actions.biometricLoginRequest, sagas.biometricLoginSaga);
  yield* takeLeading(actions.changePasswordRequest, sagas.changePasswordSaga);
  yield* takeEvery(actions.deleteAccountRequest, sagas.deleteAccountSaga, {
    outlivesSession: true,
  });
  yield* takeEvery(actions.facebookLoginRequest, sagas.facebookLoginSaga);
  yield* takeLeading(actions.forgotPasswordRequest, sagas.forgotPasswordSaga);
  yield* takeEvery(actions.googleLoginRequest, sagas.googleLoginSaga);
  yield* takeEvery(logoutRequest, sagas.logoutSaga, { outlivesSession: true });
  yield* takeLeading(actions.registerRequest, sagas.registerSaga);
  yield* takeLeading(actions.resetPasswordRequest, sagas.resetPasswordSaga, {
    outlivesSession: true,
  });
  yield* takeLeading(actions.signInWithEmailRequest, sagas.signInWithEmailSaga);
  yield* takeLeading(actions.verifyEmailRequest, sagas.verifyEmailSaga);
}

export function* biometricsRootSaga(): Saga {
  const sagas = injectSagas();
  yield* takeEvery(getBiometricSensorsRequest, sagas.getBiometricSensorsSaga);
  yield* takeEvery(toggleBiometricRequest, sagas.toggleBiometricSaga);
  yield* takeEvery(getUserEmailIsExistRequest, sagas.userEmailIsExistSaga);
}

export function* phoneVerifyRootSaga(): Saga {
  const sagas = injectSagas();
  yield* takeEvery(actions.phoneVerificationRequest, sagas.requestPhoneVerificationSaga);
  yield* takeEvery(actions.verifyPhoneWithCodeRequest, sagas.verifyPhoneWithCodeSaga);
}
