/*
 * Runs the Apple, Facebook, Google and biometric logins and opens the email flow. The four logins
 * share one shape from `useLogin` and lead to the same `onAuthorization`; they differ in how a
 * failure is explained. Their loading flags merge into one, which also covers the wait for a
 * linked eGift card. Email only navigates, and its later success is heard through
 * `useLateAuthorization`.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { hasErrorCode, RequestError } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { clearErrorByActionType } from '@framework/core/requests/actions';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { getRequestKey } from '@framework/core/requests/requestKey';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { showAlert } from '@framework/platform/alerts';
import { SignInCancelledError } from '@framework/platform/socialSignInErrors';
import { injectSocialAuthService } from '@framework/services/inject';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import {
  appleLoginRequest,
  biometricLoginRequest,
  facebookLoginRequest,
  googleLoginRequest,
} from '../../model/actions';
import { getUserEmailIsExistRequest, selectCanSignInWithBiometrics } from '../../model/biometrics';
import type { SignInMethod } from '../../model/events';
import { useLateAuthorization } from './useAuthLogic';

/**
 * Without `explain`, a failure is left to other listeners: biometric errors are heard by the hooks
 * in `biometricErrors.ts`.
 */
function useLogin(
  request: typeof appleLoginRequest,
  onSuccess: () => void,
  explain?: (error: ErrorTexts, isAway: boolean) => void,
) {
  // If a link has opened another page meanwhile, `onSuccess` waits until the shopper is back from it.
  const { send, ...login } = useOwnRequest(request, {
    errorGroup: 'signIn',
    onSuccess,
    onSettled(error, isAway) {
      // A dismissed sheet arrives as an error too, but it is the shopper's own choice and needs no
      // message.
      const isDismissed = error?.originalError instanceof SignInCancelledError;
      if (error && !isDismissed) explain?.(error, isAway);
    },
  });
  // Taking no argument keeps a press event from being sent as the request's payload.
  return { ...login, start: (): void => send() };
}

function explainAppleFailure({ originalError, text }: ErrorTexts) {
  // For this code the error's own message is shown in an alert; other failures use the prepared
  // text in a snackbar.
  if (hasErrorCode(originalError, 'APPLE_LOGIN_DATA_MISSED_ERROR'))
    showAlert('', originalError.message);
  else tellAnywhere(failure(text));
}

/** A refusal by the shop has a view of its own on the sign-in screen. */
function explainProviderFailure({ originalError, text }: ErrorTexts, isAway: boolean) {
  // A `RequestError` met on the screen is left to `singInError`. The same error after the shopper
  // has left, or another kind of error anywhere, goes to a snackbar.
  if (isAway || !(originalError instanceof RequestError)) tellAnywhere(failure(text));
}

export function useSignIn() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { onAuthorization, isAwaitingCard } = useHook('useAuthLogic')();
  useLateAuthorization(onAuthorization);
  const { sendSignInTapMethodEvent } = useHook('useSignInAnalytics')();
  const { sendPlendorSignInEvent } = useHook('useSignInPlendorAnalytics')();

  const apple = useLogin(appleLoginRequest, onAuthorization, explainAppleFailure);
  const facebook = useLogin(facebookLoginRequest, onAuthorization, explainProviderFailure);
  const google = useLogin(googleLoginRequest, onAuthorization, explainProviderFailure);
  const biometric = useLogin(biometricLoginRequest, onAuthorization);
  const logins = [apple, facebook, google, biometric];

  // `void` drops the result of the dispatch, since a focus effect may return only a cleanup
  // function or nothing.
  useFocusEffect(useCallback(() => void dispatch(getUserEmailIsExistRequest()), [dispatch]));

  // Both events go out at the tap, before the outcome is known, so a sheet dismissed later has
  // still been reported. Biometric presses do not pass through this wrapper.
  const reported = (method: SignInMethod, start: () => void) => () => {
    sendSignInTapMethodEvent(method);
    sendPlendorSignInEvent(method);
    start();
  };
  // Only a refusal by the shop is shown here, not a provider's sheet that was dismissed or failed.
  const error = [facebook.errorTexts, google.errorTexts].find(
    (texts) => texts?.originalError instanceof RequestError,
  );

  return {
    socialProviders: injectSocialAuthService().getProviders(),
    onAppleLogin: useStaticCallback(reported('apple', apple.start)),
    onFacebookLogin: useStaticCallback(reported('facebook', facebook.start)),
    onGoogleLogin: useStaticCallback(reported('google', google.start)),
    onEmailLogin: useStaticCallback(
      reported('email', () => navigation.navigate('emailVerification')),
    ),
    onBiometricPress: useStaticCallback(biometric.start),
    loading: isAwaitingCard || logins.some(({ loading }) => loading),
    singInError: error ?? null,
    onTryAgainPress() {
      logins.forEach(({ clearError }) => clearError());
      dispatch(clearErrorByActionType(getRequestKey(biometricLoginRequest)));
    },
    isBiometricButtonVisible: useSelector(selectCanSignInWithBiometrics),
  };
}
