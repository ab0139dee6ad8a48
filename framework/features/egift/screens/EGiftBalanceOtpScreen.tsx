/*
 * Shows the code check for an eGift card with the general OTP template, giving it eGift texts and
 * putting the form into Formik's context.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { SECONDS_TO_RESEND } from '@framework/core/constants/account';
import { useHook, useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export function EGiftBalanceOtpScreen(): ReactNode {
  const { t } = useLocale();
  const Template = useTemplate('OTPCheckTemplate');
  // isLinkingProcess decides just the button text, verify alone or verify and link. onFieldFocus
  // is wrapped below, so the shared template need not know that the field is called otp.
  const { form, loading, isLinkingProcess, onFieldFocus, ...logic } =
    useHook('useEGiftBalanceOtpLogic')();
  useHook('useEGiftHeader')();

  return (
    <FormikProvider value={form}>
      <Template
        {...logic}
        testID="eGiftOtpCheck"
        isLoading={loading}
        secondsToResend={SECONDS_TO_RESEND}
        title={t('eGift.otpTitle')}
        inputLabel={t('phoneVerification.label')}
        buttonText={t(isLinkingProcess ? 'button.verifyAndLink' : 'button.verify')}
        resendMessage={t('phoneVerification.resendMessage')}
        resendText={t('phoneVerification.resend')}
        onFieldFocus={() => onFieldFocus('otp')}
      />
    </FormikProvider>
  );
}
