/*
 * Puts the sign-in page together from registry hooks and views. useSignIn supplies the handlers
 * and the loading state, the biometric hooks may redirect the email button or report an error, and
 * useSimplePageData brings the banner. One snackbar object is shared by the biometric error
 * handler, the route message and the template.
 */
import { useEffect } from 'react';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { injectConstantsService } from '@framework/services/inject';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

export function SignInScreen() {
  const Template = useTemplate('SignInTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const ErrorView = useOrganism('ErrorView');
  const { t } = useLocale();
  const { isLogInMode, message } = useRouteParams('signIn') ?? {};
  const snackbar = useSnackbar();
  const { cancelMetric } = useHook('useSignInPerformanceMeasure')();
  const { loading, singInError, onTryAgainPress, ...signIn } = useHook('useSignIn')();
  const { isSwitchToBiometricLogin } = useHook('useSignInBiometricSwitch')();
  const { biometricUpdatedError } = useHook('useSignInBiometricErrorHandler')(snackbar);
  const banner = useHook('useSimplePageData')({
    pageUrl: injectConstantsService().simplePageUrls.signInBanner,
  });
  // A banner that the shop has emptied is no failure.
  const isWithoutBanner = hasErrorCode(banner.error?.originalError, 'ERROR_UNEXPECTED_ANSWER');
  useHook('useSignInMessage')(snackbar, message);

  // A sign-in error takes precedence over a biometric one when both are set.
  const error = singInError ?? biometricUpdatedError;
  // A sign-in that ends in an error must not count as a timing, so the running measurement is
  // cancelled.
  useEffect(() => {
    if (error) cancelMetric();
  }, [error, cancelMetric]);

  // The message of the original error is preferred. The general text steps in when the cause is no
  // Error or its message is empty.
  const cause = biometricUpdatedError?.originalError;
  const errorView = biometricUpdatedError && (
    <ErrorView
      testID="errorView"
      iconName="Error"
      title={t('error_view.other_errors_title')}
      text={(cause instanceof Error && cause.message) || biometricUpdatedError.text}
      buttonText={t('error_view.try_again')}
      onPress={onTryAgainPress}
    />
  );
  // Both conditions are needed: a preference for biometrics alone would make the email button
  // start a prompt that this page does not offer. Otherwise the button keeps its ordinary email
  // login.
  const prefersBiometrics = isSwitchToBiometricLogin && signIn.isBiometricButtonVisible;

  return (
    <SuspenseView
      testID="sing-in-suspense"
      loading={loading}
      error={error}
      errorView={errorView}
      onTryAgainPress={onTryAgainPress}
    >
      <Template
        {...signIn}
        onEmailLogin={prefersBiometrics ? signIn.onBiometricPress : signIn.onEmailLogin}
        isLogInMode={isLogInMode}
        snackbarProps={snackbar}
        bannerProps={isWithoutBanner ? { ...banner, error: null } : banner}
      />
    </SuspenseView>
  );
}
