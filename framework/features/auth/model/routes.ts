import type { RouteName } from '@framework/core/navigation/routeNames';

/** Where a sign-in leads once it has succeeded; to the account when nothing is set. */
export interface SignInEntryParams {
  /** A root route. */
  successSigningRouteName?: RouteName;
  successSignInParams?: object;
  /** Unless false, the screen that opened the flow leaves the history too. */
  shouldReplaceThisScreenOnSuccess?: boolean;
  backToThisScreenOnSuccess?: boolean;
}

export type RegisterContext = 'secureCheckout' | 'eGift' | 'orderConfirmation';

export interface PhoneVerificationRouteParams {
  /** The national number, or an e-mail address when there is no calling code. */
  telephone: string;
  countryCallingCode: string;
  fromRouteName: string;
  ostrelleIdentifierId?: string;
  navigateBackOnSuccess?: boolean;
}

export type ResetPasswordRouteParams = Partial<
  Record<'lng' | 'user_id' | 'timestamp' | 'reset_token', string>
>;

declare module '@framework/core/navigation/routes' {
  interface Routes {
    startSignIn: SignInEntryParams & {
      screen: 'signIn' | 'signInWithEmail' | 'forgotPassword';
      params?: Routes['signIn' | 'signInWithEmail' | 'forgotPassword'];
      initial?: boolean;
    };
    signIn: { isLogInMode?: boolean; message?: string } | undefined;
    emailVerification: undefined;
    signInWithEmail: { email: string; message?: string };
    register: { email: string; context?: RegisterContext };
    completeRegistration: { email: string; firstName?: string; lastName?: string };
    forgotPassword: { email?: string } | undefined;
    resetPassword: ResetPasswordRouteParams;
    changePassword: undefined;
    phoneVerification: PhoneVerificationRouteParams;
  }
}
