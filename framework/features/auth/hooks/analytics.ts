/*
 * Turns the steps of signing in, registering and recovering a password into analytics events.
 * Those hooks get their sender from useCheckoutEvents, which drops events that don't belong to the
 * checkout. Phone verification uses the plain sender instead and chooses between two event names
 * by the route the user came from.
 */
import { useSelector } from 'react-redux';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { selectUserDetails } from '@framework/core/user/selectors';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import { selectAnalyticsFirstTimeTransactionValue } from '@framework/features/analytics/model/selectors';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';

import type { SignInMethod } from '../model/events';

/** These events measure the checkout, so a sign-in from anywhere else sends none. */
function useCheckoutEvents(isAlwaysSent = false) {
  const send = useSendAnalyticsEvent();
  const { successSigningRouteName } = useHook('useNavigationParentParams')();
  const isSent = isAlwaysSent || successSigningRouteName === 'secureCheckoutDeliveryMethod';

  return (name: PlainEventName, field_name?: string): void => {
    // The data key is left out when there is no field name. With 'password' the event becomes {
    // name, data: { field_name: 'password' } }.
    if (isSent) send({ name, ...(field_name && { data: { field_name } }) });
  };
}

/**
 * The literal types from "as const" let the compiler check each name against PlainEventName, and a
 * sign-in method without an entry fails to compile where the table is indexed.
 */
const TAP_EVENTS = {
  email: 'e_c_signin_tap_continuewithemail',
  apple: 'e_c_signin_tap_apple',
  facebook: 'e_c_signin_tap_facebook',
  google: 'e_c_signin_tap_google',
} as const;

export function useSignInAnalytics() {
  const send = useCheckoutEvents();
  return { sendSignInTapMethodEvent: (method: SignInMethod) => send(TAP_EVENTS[method]) };
}

export function useEmailVerificationAnalytics() {
  const send = useCheckoutEvents();
  return {
    sendEmailVerificationPresubmitEvent: () => send('e_c_letscheck_field_entry_presubmit', 'email'),
    sendEmailVerificationSubmitEvent: () => send('e_c_letscheck_submit'),
  };
}

export function useSignInWithEmailAnalytics() {
  const send = useCheckoutEvents();
  return {
    sendSignInEmailPresubmitEvent: () => send('e_c_signin_field_entry_presignin', 'password'),
    sendSignInEmailSubmitEvent: () => send('e_c_signin_signin'),
  };
}

export function useForgotPasswordAnalytics() {
  const send = useCheckoutEvents();
  return {
    sendForgotPasswordPresubmitEvent: () =>
      send('e_c_forgotpassword_field_entry_presubmit', 'email'),
    sendForgotPasswordSubmitEvent: () => send('e_c_forgotpassword_submit'),
  };
}

/**
 * When isCompleteRegistration is true the checkout test is bypassed, so the events go out wherever
 * the form was opened.
 */
export function useRegisterAnalytics(isCompleteRegistration: boolean) {
  const send = useCheckoutEvents(isCompleteRegistration);
  return {
    sendRegisterPresubmitEvent: (fieldName: string) =>
      send('e_c_createyouraccount_field_entry', fieldName),
    sendRegisterSubmitEvent: () => send('e_c_createyouraccount_register'),
  };
}

export function usePhoneVerificationAnalytics() {
  const send = useSendAnalyticsEvent();
  const { fromRouteName } = useRouteParams('phoneVerification');
  // The selectors are hooks and must run on every render, although only events from outside the
  // checkout carry this data.
  const data = {
    customer_gender: useSelector(selectUserDetails).gender,
    first_time_transaction: useSelector(selectAnalyticsFirstTimeTransactionValue),
  };
  // Returns a function to be called later. From contactInformation, sendOtpSentEvent sends
  // e_c_otp_sent without data; from any other route it sends e_pdr_mydetails_sendotp with the
  // gender and the first-time transaction value.
  const sender = (inCheckout: PlainEventName, elsewhere: PlainEventName) => () =>
    send(fromRouteName === 'contactInformation' ? { name: inCheckout } : { name: elsewhere, data });

  return {
    sendOtpSentEvent: sender('e_c_otp_sent', 'e_pdr_mydetails_sendotp'),
    sendOtpSentAgainEvent: sender('e_c_otp_resent', 'e_pdr_mydetails_otpnotreceived'),
    sendOtpVerifiedEvent: sender('e_c_otp_verification_success', 'e_pdr_mydetails_otpverified'),
    sendOtpFailedEvent: sender('e_c_otp_verification_failed', 'e_pdr_mydetails_otpfailed'),
  };
}
