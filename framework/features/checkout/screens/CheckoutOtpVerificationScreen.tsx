/*
 * Renders the step that checks a one-time code. A single hook requests, verifies and resends the
 * code, and the screen maps its state onto the props of a generic template, with the texts already
 * translated.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export function CheckoutOtpVerificationScreen(): ReactNode {
  const Template = useTemplate('OTPCheckTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const { t } = useLocale();
  const { form, countryCallingCode, phoneNumber, ...code } = useHook(
    'useCheckoutOtpVerificationScreenLogic',
  )();
  // Without a calling code the title is the email one. A calling code of 44, for example, selects
  // 'phoneVerification.title', which is given the code and the number as its values.
  const titleKey = countryCallingCode ? 'phoneVerification.title' : 'phoneVerification.emailTitle';

  return (
    <FormikProvider value={form}>
      <SuspenseView
        loading={code.isRequestingOtp}
        error={code.otpRequestError}
        onTryAgainPress={code.requestOtp}
      >
        <Template
          title={t(titleKey, { countryCallingCode, telephone: phoneNumber })}
          inputLabel={t('phoneVerification.label')}
          buttonText={t('button.verify')}
          resendMessage={t('phoneVerification.resendMessage')}
          resendText={t('phoneVerification.resend')}
          isLoading={code.isVerifyingOtp}
          secondsToResend={code.secondsToResend}
          snackbarProps={code.snackbarProps}
          onResendPress={code.onResendOtpPress}
        />
      </SuspenseView>
    </FormikProvider>
  );
}
