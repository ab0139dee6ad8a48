/*
 * Connects the auth actions to the sagas that carry them out, in three groups: sessions and
 * passwords, biometrics, and phone verification. The sagas come from the registry, which each root
 * reads once as it starts, so a replacement has to be registered before that.
 */
import { injectSagas } from '@framework/core/registry';
import { appStateChannel } from '@framework/core/sagas/appStateChannel';
import type { Saga } from '@framework/core/sagas/types';
import {
  takeEvery,
  takeEveryMulticast,
  takeLatest,
  takeLeading,
} from '@framework/core/sagas/watchers';
import {
  appleLoginRequest,
  facebookLoginRequest,
  googleLoginRequest,
  logoutRequest,
  signInWithEmailRequest,
} from '@framework/core/user/actions';

import * as actions from '../model/actions';
import {
  getBiometricSensorsRequest,
  getUserEmailIsExistRequest,
  toggleBiometricRequest,
} from '../model/biometrics';

export function* authRootSaga(): Saga {
  const sagas = injectSagas();
  // Signing in or out can end a session, and must not be cut short with it.
  const outlivesSession = true;
  yield* takeEvery(appleLoginRequest, sagas.appleLoginSaga, { outlivesSession });
  yield* takeEveryMulticast(appStateChannel, sagas.appleTokenRevokeSaga);
  yield* takeEvery(actions.biometricLoginRequest, sagas.biometricLoginSaga, { outlivesSession });
  // Has no outlivesSession, as changePasswordSaga only calls the back end and puts the outcome.
  // The same goes for forgotPasswordSaga and verifyEmailSaga.
  yield* takeLeading(actions.changePasswordRequest, sagas.changePasswordSaga);
  // The logout falls in the middle of this saga; cut short there, it would neither delete the
  // saved e-mail address nor report success.
  yield* takeEvery(actions.deleteAccountRequest, sagas.deleteAccountSaga, { outlivesSession });
  yield* takeEvery(facebookLoginRequest, sagas.facebookLoginSaga, { outlivesSession });
  yield* takeLeading(actions.forgotPasswordRequest, sagas.forgotPasswordSaga);
  yield* takeEvery(googleLoginRequest, sagas.googleLoginSaga, { outlivesSession });
  yield* takeEvery(logoutRequest, sagas.logoutSaga, { outlivesSession });
  // Registration signs the shopper in through userAuthSaga, which can end an earlier customer's
  // session on the way.
  yield* takeLeading(actions.registerRequest, sagas.registerSaga, { outlivesSession });
  // Unlike the other two password requests, a reset logs a customer out and then still has a guest
  // to sign in.
  yield* takeLeading(actions.resetPasswordRequest, sagas.resetPasswordSaga, { outlivesSession });
  yield* takeLeading(signInWithEmailRequest, sagas.signInWithEmailSaga, {
    outlivesSession,
  });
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
  yield* takeLatest(actions.phoneVerificationRequest, sagas.requestPhoneVerificationSaga);
  yield* takeEvery(actions.verifyPhoneWithCodeRequest, sagas.verifyPhoneWithCodeSaga);
}
