/*
 * Handles failed biometric sign-ins in two ways: one hook turns off the switch to biometric login
 * after a failure, the other moves device errors out of the returned error into a snackbar. Each
 * listens to the same request by itself, and they share no local state.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';

import { BIOMETRIC_ERRORS } from '@framework/core/constants/account';
import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { biometricLoginRequest } from '../../model/actions';
import { setIsPublicRSASaved } from '../../model/biometrics';

/** "Continue with email" starts a biometric sign-in, until one has failed. */
export function useSignInBiometricSwitch() {
  const [isSwitchToBiometricLogin, setIsSwitchToBiometricLogin] = useState(true);
  useOnRequestError(biometricLoginRequest, '', () => setIsSwitchToBiometricLogin(false), false);
  return { isSwitchToBiometricLogin };
}

const DEVICE_ERROR_TEXTS = [
  [BIOMETRIC_ERRORS.androidError, 'signIn.noFingerprint'],
  [BIOMETRIC_ERRORS.iosError, 'signIn.authenticationFailed'],
] as const;

export function useSignInBiometricErrorHandler({ show }: SnackbarController) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const { errorTexts, clearError } = useOnRequestError(biometricLoginRequest, '');
  const error = errorTexts?.originalError;
  const textKey = DEVICE_ERROR_TEXTS.find(([code]) => hasErrorCode(error, code))?.[1];

  // Clearing the error leaves no `textKey`, so the rerun stops at the first check and the snackbar
  // shows once.
  useEffect(() => {
    if (!textKey) return;
    clearError();
    dispatch(setIsPublicRSASaved(false));
    // The attempt's loader had replaced the template and its snackbar, which are back after this render.
    setTimeout(() => show(failure(t(textKey))));
  }, [textKey, clearError, dispatch, show, t]);

  // A code listed in `BIOMETRIC_ERRORS` is withheld from the caller, even if it has no text above.
  // Other errors pass through unchanged.
  return {
    biometricUpdatedError: hasErrorCode(error, ...Object.values(BIOMETRIC_ERRORS))
      ? null
      : errorTexts,
  };
}
