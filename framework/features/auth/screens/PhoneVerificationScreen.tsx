/*
 * Shows the form for a one-time code sent to a phone number or an email address. State and
 * handlers come from usePhoneVerification, and the views come from the registry.
 */
import { FormikProvider } from 'formik';

import { useHook, useMolecule, useOrganism, useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export function PhoneVerificationScreen() {
  const Template = useTemplate('OTPCheckTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const Snackbar = useMolecule('Snackbar');
  const { t } = useLocale();
  const { formState, telephone, countryCallingCode, ...code } = useHook('usePhoneVerification')();

  // A calling code selects the phone title; without one the title for email is used. After a
  // request error, trying again asks for a new code through the same onResend as the resend
  // button. `loading` concerns the whole view, whereas `loadingVerify` goes to the template alone.
  return (
    <SuspenseView
      testID="phone-verify-suspense"
      loading={code.loading}
      error={code.requestError}
      onTryAgainPress={code.onResend}
    >
      <FormikProvider value={formState}>
        <Template
          testID="phoneOtpCheck"
          title={t(
            countryCallingCode ? 'phoneVerification.title' : 'phoneVerification.emailTitle',
            { countryCallingCode, telephone },
          )}
          inputLabel={t('phoneVerification.label')}
          buttonText={t('button.verify')}
          resendMessage={t('phoneVerification.resendMessage')}
          resendText={t('phoneVerification.resend')}
          isLoading={code.loadingVerify}
          secondsToResend={code.secondsToResend}
          onResendPress={code.onResend}
        />
      </FormikProvider>
      <Snackbar {...code.snackbarProps} isOnTop />
    </SuspenseView>
  );
}
