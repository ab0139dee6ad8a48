/*
 * Runs biometric sign-in: checking the sensor, registering the device key, signing in with a
 * signature and turning the switch on or off. The sagas share the flags of the biometrics model,
 * and the key flag is the one they depend on most: it is set only after the back end has accepted
 * a key. Failures of the key upload travel up to the calling saga, which decides whether to log
 * them or to dispatch a failure.
 */
import { call, put, select } from 'typed-redux-saga';

import { BIOMETRIC_ERRORS } from '@framework/core/constants/account';
import {
  createBiometricLoginError,
  isRefusal,
  RequestError,
} from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { isSameEmail } from '@framework/core/utils/text';
import { transformBiometricSignInErrorCategory } from '@framework/features/analytics/model/payloads/errors';
import {
  BIOMETRIC_CANCELLATION,
  BiometricsDeviceError,
} from '@framework/platform/biometricsErrors';
import { deviceInfo } from '@framework/platform/deviceInfo';
import { isAndroid } from '@framework/platform/os';
import {
  injectBiometricsService,
  injectCrashlyticsService,
  injectNetworkService,
  injectSecureUserStorageService,
} from '@framework/services/inject';

import { biometricLoginFailure, biometricLoginSuccess } from '../model/actions';
import * as model from '../model/biometrics';
import { reportFailedLogin, reportLogin } from '../model/events';

/**
 * The same id goes along with the key, into the signature and into the sign-in request.
 */
const getDeviceId = () => deviceInfo.getUniqueId();

const withCode = (code: string) => new RequestError(createBiometricLoginError(code));

/**
 * Registers a new device key. On an emulator no pair is created, and a fixed word is sent instead
 * of a key.
 */
export function* generateRSASaga(): Saga {
  const rsaKey = deviceInfo.isEmulator()
    ? 'isEmulator'
    : (yield* call(injectBiometricsService().createRSAKeys)).publicKey;
  // Without a key nothing has been sent, so the flag keeps its value.
  if (!rsaKey) return;
  // The former pair is gone, and the new one is of no use until the back end has it.
  yield* put(model.setIsPublicRSASaved(false));
  // If this call throws, the flag stays false, and a later sign-in or switch-on makes a new key.
  yield* call(injectNetworkService().setPublicRSA, { rsaKey, deviceId: yield* call(getDeviceId) });
  yield* put(model.setIsPublicRSASaved(true));
}

/**
 * Stores the answer before returning, so the selectors already agree with the result.
 */
function* askForFaceId(): Saga<boolean> {
  const status = yield* call(injectBiometricsService().requestFaceIDPermission);
  yield* put(model.setBiometricFaceIDPermission(status));
  return status === 'granted';
}

/** After a customer's sign-in: the switch and the registered device key must be hers. */
export function* rsaAuthSaga(previousEmail: string, newEmail: string): Saga {
  try {
    // Has to come before the selects below: for another customer they must read the key as not
    // saved, so that a new one is made.
    if (!isSameEmail(previousEmail, newEmail)) {
      yield* put(model.setIsBiometricEnabled(false));
      yield* put(model.setIsPublicRSASaved(false));
    }
    // A permission that can still be asked for counts as usable, even if the sensor is not
    // reported as available.
    const canAskForFaceId = (yield* select(model.selectFaceIDStatus)) === 'denied';
    const isUsable = canAskForFaceId || (yield* select(model.selectBiometricSensor));
    const isKeySaved = yield* select(model.selectIsPublicRSASaved);

    if (isUsable && !isKeySaved) yield* call(generateRSASaga);
    if (isKeySaved && !isUsable) yield* put(model.setIsPublicRSASaved(false));
    if (canAskForFaceId && (yield* askForFaceId()) && !isKeySaved) {
      yield* put(model.setIsBiometricEnabled(true));
      yield* call(generateRSASaga);
    }
  } catch (error) {
    // The error ends here, so a failed key upload does not fail the sign-in that called this saga.
    injectCrashlyticsService().log('Upload RSA during auth error', error, 'info');
  }
}

/**
 * Maps an error to a known code, or undefined. Cancellations are recognised by their message and
 * tested before the class, since biometricLoginSaga must tell them from device errors: it does not
 * report them.
 */
function classify(error: unknown) {
  const message = error instanceof Error ? error.message : '';
  if (message === 'Key not found: -128') return BIOMETRIC_ERRORS.cancelIOS;
  if (message === BIOMETRIC_CANCELLATION)
    return isAndroid ? BIOMETRIC_ERRORS.cancelAndroid : BIOMETRIC_ERRORS.cancelIOS;
  if (!(error instanceof BiometricsDeviceError)) return undefined;
  return isAndroid ? BIOMETRIC_ERRORS.androidError : BIOMETRIC_ERRORS.iosError;
}

export function* biometricLoginSaga(): Saga {
  try {
    const deviceId = yield* call(getDeviceId);
    const { signature, error } = yield* call(injectBiometricsService().createSignature, deviceId);
    // Turns a missing signature into an exception that carries the service's message, which
    // classify then reads.
    if (!signature) throw new Error(error);
    // Throws when the sign-in is refused, so the success events below are sent only after a
    // completed one.
    yield* call(injectSagas().userAuthSaga, {
      loginType: 'BIOMETRIC' as const,
      biometricToken: signature,
      deviceId,
      credentials: { userName: injectSecureUserStorageService().savedUserEmail },
    });
    yield* put(reportLogin('Biometric'));
    yield* put(biometricLoginSuccess());
  } catch (error) {
    // The back end knows another key, or none. Her next sign-in by password then sends a new one.
    if (isRefusal(error)) yield* put(model.setIsPublicRSASaved(false));
    const code = classify(error);
    // A cancelled prompt is no failed login for analytics, yet the failure action below is still
    // dispatched.
    if (code !== BIOMETRIC_ERRORS.cancelIOS && code !== BIOMETRIC_ERRORS.cancelAndroid) {
      const category = transformBiometricSignInErrorCategory(
        yield* select(model.selectIsFaceIDEnabled),
      );
      yield* put(reportFailedLogin(category, error, code));
    }
    // A known code is wrapped into a request error; an unknown error is passed on as it is.
    yield* put(biometricLoginFailure(code ? withCode(code) : error));
  }
}

export function* getBiometricSensorsSaga(): Saga {
  try {
    const service = injectBiometricsService();
    yield* put(model.setBiometricAvailableSensors(yield* call(service.isSensorAvaliable)));
    yield* put(model.setBiometricFaceIDPermission(yield* call(service.checkFaceIDPermission)));
    // Comes last, so whoever waits for it finds sensor and permission already stored.
    yield* put(model.getBiometricSensorsSuccess());
  } catch (error) {
    yield* put(model.getBiometricSensorsFailure(error));
  }
}

/**
 * Turns the switch on if Face ID permits it. A blocked permission only shows the modal, and a
 * refused one changes nothing but the stored status; both return without an error.
 */
function* switchOn(): Saga {
  const faceIdStatus = yield* select(model.selectFaceIDStatus);
  if (faceIdStatus === 'blocked') return injectBiometricsService().showFaceIdPermissionModal();
  if (faceIdStatus === 'denied' && !(yield* askForFaceId())) return;
  // The key comes before the switch: if its upload throws, the switch stays off.
  if (!(yield* select(model.selectIsPublicRSASaved))) yield* call(generateRSASaga);
  yield* put(model.setIsBiometricEnabled(true));
}

export function* toggleBiometricSaga(): Saga {
  try {
    if (yield* select(model.selectIsBiometricEnabled))
      yield* put(model.setIsBiometricEnabled(false));
    else yield* switchOn();
    // Tells that the toggle was handled, not that the switch moved; after a refused permission it
    // is dispatched too.
    yield* put(model.toggleBiometricSuccess());
  } catch (error) {
    const code = classify(error);
    // Only the Android device error is wrapped with its code; cancellations and the rest keep
    // their original error.
    yield* put(
      model.toggleBiometricFailure(code === BIOMETRIC_ERRORS.androidError ? withCode(code) : error),
    );
  }
}

/**
 * Reads storage directly and reduces the e-mail to a boolean, so the address itself does not enter
 * the store here.
 */
export function* userEmailIsExistSaga(): Saga {
  yield* put(model.getUserEmailIsExistSuccess(!!injectSecureUserStorageService().savedUserEmail));
}
