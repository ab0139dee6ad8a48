/*
 * Runs the phone check that precedes some payment methods: it requests a one-time code on opening,
 * submits what the shopper types and leaves the step once the code is accepted. The screen hook
 * gets its events from the analytics hook through the registry. A request for a code and its
 * verification are separate requests with their own loading states. A ref links a press on resend
 * to the later success, so that the right event is sent.
 */
import { useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { SECONDS_TO_RESEND } from '@framework/core/constants/account';
import { PaymentMethodCode } from '@framework/core/constants/payment';
import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectCountryNumberCode } from '@framework/core/user/selectors';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { useForm } from '@framework/ui/forms/useForm';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { getCheckoutOtpRequest, verifyCheckoutOtpRequest } from '../../model/actions';
import { selectSecureCheckoutContactInformationInitialFormValues } from '../../model/selectors/contact';
import { selectPaymentMethodCode } from '../../model/selectors/paymentMethods';
import { useLeaveStep } from '../../shared/useLeaveStep';

/**
 * Methods outside this table have no prefix, and for them the senders below do nothing.
 */
const EVENT_PREFIXES: Partial<Record<string, 'e_cod_otp' | 'e_cod_fawry'>> = {
  [PaymentMethodCode.CashOnDelivery]: 'e_cod_otp',
  [PaymentMethodCode.Fawry]: 'e_cod_fawry',
};

export function useCheckoutOtpVerificationAnalytics() {
  const send = useSendAnalyticsEvent();
  const cartCode = useSelector(selectPaymentMethodCode);
  // The method being chosen comes with the route and may not be on the cart yet, so it goes before
  // the cart's own.
  const code = useRouteParams('checkoutOtpVerification')?.paymentMethodData.code ?? cartCode;
  const prefix = EVENT_PREFIXES[code ?? ''];

  // Builds a handler for each event name. For cash on delivery, sender('resent') gives a function
  // that sends e_cod_otp_resent.
  const sender =
    (event: 'sent' | 'resent' | 'verification_success' | 'verification_failed') => () =>
      prefix && send({ name: `${prefix}_${event}` });

  return {
    sendOtpSentEvent: sender('sent'),
    sendOtpResentEvent: sender('resent'),
    sendOtpVerificationSuccessEvent: sender('verification_success'),
    sendOtpVerificationFailedEvent: sender('verification_failed'),
  };
}

export function useCheckoutOtpVerificationScreenLogic() {
  const dispatch = useDispatch();
  const paymentMethodDataToSave = useRouteParams('checkoutOtpVerification')?.paymentMethodData;
  const analytics = useHook('useCheckoutOtpVerificationAnalytics')();
  const leaveStep = useLeaveStep();
  const snackbarProps = useSnackbar();
  const isResendPending = useRef(false);

  const verification = useOwnRequest(verifyCheckoutOtpRequest, {
    errorGroup: 'phoneVerification',
    onSettled: tellIfAway(),
    onSuccess() {
      analytics.sendOtpVerificationSuccessEvent();
      leaveStep();
    },
    onError({ text, originalError }, _id, isTold) {
      analytics.sendOtpVerificationFailedEvent();
      // A wrong code belongs to the input, so its text goes under the field. Other errors use the
      // snackbar, unless the message has already been given elsewhere. The form is declared
      // further down, which works because this callback runs after the render.
      if (hasErrorCode(originalError, 'CHECKOUT_OTP_INVALID')) form.setFieldError('otp', text);
      else if (!isTold) snackbarProps.show(failure(text));
    },
  });
  const form = useForm({
    initialValues: { otp: '' },
    validateOnBlur: false,
    // The chosen payment method travels with the code, so that one request can both verify the
    // phone and carry the method to save.
    onSubmit: ({ otp }) => verification.send({ otpCode: otp, paymentMethodDataToSave }),
  });

  useOnRequestSuccess(getCheckoutOtpRequest, () => {
    if (isResendPending.current) analytics.sendOtpResentEvent();
    else analytics.sendOtpSentEvent();
    // Reset on success and not on failure: when a resend fails and the next attempt succeeds, that
    // one still counts as resent.
    isResendPending.current = false;
  });

  // The void drops the result of dispatch. The effect below uses this function directly, and React
  // would take a returned function as its cleanup.
  const requestOtp = useStaticCallback(() => void dispatch(getCheckoutOtpRequest()));
  // Asks for the first code when the screen opens. A new identity of requestOtp would ask for
  // another one, hence the static callback.
  useLayoutEffect(requestOtp, [requestOtp]);

  return {
    form,
    snackbarProps,
    requestOtp,
    isVerifyingOtp: verification.loading,
    isRequestingOtp: useRequestLoading(getCheckoutOtpRequest).loading,
    otpRequestError: useOnRequestError(getCheckoutOtpRequest, '').errorTexts,
    secondsToResend: SECONDS_TO_RESEND,
    phoneNumber: useSelector(selectSecureCheckoutContactInformationInitialFormValues).mobile,
    countryCallingCode: useSelector(selectCountryNumberCode),
    onResendOtpPress: useStaticCallback(() => {
      // Must be set before the request goes out, since the success handler reads it to tell a
      // resend from the first code.
      isResendPending.current = true;
      requestOtp();
    }),
  };
}
