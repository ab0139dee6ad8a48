/*
 * Runs the code entry for a phone number: it sends a code on opening, checks the typed one, and
 * turns the outcome into a field error or the next screen. Sending and checking are separate
 * requests with their own loading and error values. Success goes to `useAfterVerification`, whose
 * linking request also keeps `loadingVerify` true, so the screen stays busy until that has
 * finished too.
 */
import { useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';

import { SECONDS_TO_RESEND } from '@framework/core/constants/account';
import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useForm } from '@framework/ui/forms/useForm';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';

import { phoneVerificationRequest, verifyPhoneWithCodeRequest } from '../../model/actions';
import { useAfterVerification } from './useAfterVerification';

export function usePhoneVerification() {
  const dispatch = useDispatch();
  const { telephone, countryCallingCode, fromRouteName, ostrelleIdentifierId } =
    useRouteParams('phoneVerification');
  const analytics = useHook('usePhoneVerificationAnalytics')();
  // Has no leading `+`: `49` and `12` give `4912`. Answers are compared with this exact form, and
  // `useMemberPhoneVerification` adds the `+` itself.
  const phoneNumber = `${countryCallingCode}${telephone}`;
  const verificationType =
    fromRouteName === 'signInWithIlvo' ? LoyaltyPrograms.Ilvo : LoyaltyPrograms.Plendor;

  const sendCode = useStaticCallback(() => {
    dispatch(phoneVerificationRequest({ phoneNumber, verificationType }));
    analytics.sendOtpSentEvent();
  });
  // A new number or origin needs a new code, so a change of either sends one, just as the opening
  // does.
  useLayoutEffect(sendCode, [sendCode, phoneNumber, fromRouteName]);

  const { onVerified, snackbarProps, isLinking } = useAfterVerification(
    phoneNumber,
    analytics.sendOtpVerifiedEvent,
  );
  const { send: verify } = useOwnRequest(verifyPhoneWithCodeRequest, {
    errorGroup: 'phoneVerification',
    onSuccess: onVerified,
    onSettled: tellIfAway(),
  });
  const formState = useForm({
    initialValues: { otp: '' },
    validateOnBlur: false,
    onSubmit: ({ otp }) =>
      verify({
        phoneNumber,
        code: otp,
        fromRouteName,
        verificationType,
        ostrelleIdentifierId,
      }),
  });

  const check = useOnRequestError(
    verifyPhoneWithCodeRequest,
    'phoneVerification',
    ({ text }, refusedNumber) => {
      // A refusal of another number must not mark this field; null names no number and is let
      // through.
      if (refusedNumber !== null && refusedNumber !== phoneNumber) return;
      formState.setFieldError('otp', text);
      analytics.sendOtpFailedEvent();
    },
  );

  return {
    formState,
    telephone,
    countryCallingCode,
    loading: useRequestLoading(phoneVerificationRequest).loading,
    loadingVerify: useRequestLoading(verifyPhoneWithCodeRequest).loading || isLinking,
    snackbarProps,
    requestError: useOnRequestError(phoneVerificationRequest, '').errorTexts,
    verifyError: check.errorTexts,
    secondsToResend: SECONDS_TO_RESEND,
    onResend: useStaticCallback(() => {
      // A resend is reported twice: as sent again here, and as sent inside `sendCode`.
      analytics.sendOtpSentAgainEvent();
      sendCode();
    }),
  };
}
