/*
 * Defines the actions behind sign-in, registration, passwords, account deletion and phone proof.
 * `requestActions` gives request, success and failure in that order, so each destructuring must
 * keep it; the first type argument is the request's payload, the second the success's. The code
 * check also passes a function that picks the phone number, which its listeners compare to tell
 * whether an answer is about the number they hold.
 */
import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type {
  PasswordChange,
  PasswordReset,
  PhoneVerification,
  Registration,
} from '@framework/services/api/auth.types';

// These lie in core, whose `userData` remembers how the shopper signed in.
export {
  appleLoginRequest,
  facebookLoginRequest,
  googleLoginRequest,
  signInWithEmailRequest,
} from '@framework/core/user/actions';

/**
 * There is no type argument, as the request is sent without a payload.
 */
export const [biometricLoginRequest, biometricLoginSuccess, biometricLoginFailure] =
  requestActions('BIOMETRIC_LOGIN');

export const [registerRequest, registerSuccess, registerFailure] =
  requestActions<Registration>('REGISTER');
/**
 * The payload is the bare email address, and `emailExist` chooses between the password screen and
 * registration.
 */
export const [verifyEmailRequest, verifyEmailSuccess, verifyEmailFailure] = requestActions<
  string,
  { emailExist: boolean }
>('VERIFY_EMAIL');
export const [forgotPasswordRequest, forgotPasswordSuccess, forgotPasswordFailure] =
  requestActions<{ email: string }>('FORGOT_PASSWORD');
export const [resetPasswordRequest, resetPasswordSuccess, resetPasswordFailure] =
  requestActions<PasswordReset>('RESET_PASSWORD');
export const [changePasswordRequest, changePasswordSuccess, changePasswordFailure] =
  requestActions<PasswordChange>('CHANGE_PASSWORD');
export const [deleteAccountRequest, deleteAccountSuccess, deleteAccountFailure] =
  requestActions('DELETE_ACCOUNT');

/** Sent at the end of every login but a guest's. */
export const userAuthSuccess = createAction('USER_AUTH_SUCCESS');
/**
 * The payload is `unknown`, so a reader must narrow it before use.
 */
export const userAuthFailure = createAction<unknown>('USER_AUTH_FAILURE');

export const [phoneVerificationRequest, phoneVerificationSuccess, phoneVerificationFailure] =
  requestActions<PhoneVerification>('PHONE_VERIFICATION');

/** Succeeds with the `fromRouteName`, by which a listener tells whether the code was its own. */
export const [verifyPhoneWithCodeRequest, verifyPhoneWithCodeSuccess, verifyPhoneWithCodeFailure] =
  requestActions<
    PhoneVerification & { code: string; fromRouteName: string; ostrelleIdentifierId?: string },
    string
  >('VERIFY_PHONE_CODE', ({ phoneNumber }) => phoneNumber);
