/*
 * Builds the requests for signing in, renewing tokens, registering, passwords and phone codes. The
 * token calls form a group of their own, which authEndpoints takes in whole. Renewals under way
 * are kept in a map outside the factories, so clients built separately share them too.
 */
import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import type { Customer } from '@framework/core/user/types';
import type {
  AuthTokenRequest,
  AuthTokenResponse,
  MarketAndLanguage,
  PasswordChange,
  PasswordReset,
  PhoneVerification,
  Registration,
} from './auth.types';
import type { GatewayClient, GatewayOptions } from './gateway/request';
import { aRecordWith } from './http/shapes';
import { Paths } from './Paths';

const tokens = aRecordWith('accessToken');

/** The renewals under way, by their refresh token: it may serve only once. */
const renewals = new Map<string, Promise<AuthTokenResponse>>();

/**
 * `updateOptions` reach updateAuthToken alone, and authEndpoints passes none.
 */
export const tokenEndpoints = (http: GatewayClient, updateOptions?: GatewayOptions) => ({
  generateAuthToken: (login: AuthTokenRequest) =>
    http.post<AuthTokenResponse>(
      Paths.authToken,
      { ...login, brand: http.brandName },
      {
        ...tokens,
        skipAuthorization: true,
        skipAuthRefresh: true,
        // Signing in merges the guest's bag into the customer's.
        changesDue: login.loginType !== 'GUEST',
      },
    ),

  // Two calls with the same refresh token share one request: the second finds the first one's
  // promise and gets the same tokens or the same failure. Nothing is awaited between looking up
  // and storing, so no call can slip in between.
  refreshAuthToken(refresh_token: string) {
    const renewal =
      renewals.get(refresh_token) ??
      http
        .post<AuthTokenResponse>(
          Paths.refreshToken,
          { refresh_token },
          { ...tokens, skipAuthRefresh: true },
        )
        .finally(() => renewals.delete(refresh_token));
    // `finally` calls back later, never at once, so the entry is stored before it can be deleted.
    // It goes after a failure too, which lets the same token be tried again.
    renewals.set(refresh_token, renewal);
    return renewal;
  },

  updateAuthToken: ({ market, language }: MarketAndLanguage) =>
    http.put<AuthTokenResponse>(
      Paths.authToken,
      { market, language },
      { ...tokens, ...updateOptions },
    ),
});

export type TokenEndpoints = ReturnType<typeof tokenEndpoints>;

export const authEndpoints = (http: GatewayClient) => ({
  ...tokenEndpoints(http),

  setPublicRSA: ({ rsaKey, deviceId }: { rsaKey: string; deviceId: string }) =>
    http.post(Paths.publicRSAKey, {
      brand: http.brandName,
      device_id: deviceId,
      public_key: rsaKey,
    }),

  // Market and language go into the path; the rest of the registration is the body.
  registerUser: ({ market, language, ...registration }: Registration & MarketAndLanguage) =>
    http.post<Customer>([Paths.customer, http.brandName, market, language], registration, {
      skipAuthorization: true,
    }),

  /** Fails with status 404 when no account has the address. */
  verifyEmail: (email: string) => http.head(Paths.customer, { params: { email } }),

  forgotPassword: (body: { email: string }) => http.put(Paths.forgotPassword, body),

  // Shares its path with forgotPassword: PUT sends the e-mail, POST the reset token with the new
  // password.
  resetPassword: (reset: PasswordReset) => http.post(Paths.forgotPassword, reset),

  changePassword: ({ currentPassword, newPassword }: PasswordChange) =>
    http.post(Paths.changePassword, {
      current_password: currentPassword,
      new_password: newPassword,
    }),

  // Any type but Ilvo, or none, takes the general path. vefifyPhoneWithCode chooses in the same
  // way, so both calls need the same type.
  requestPhoneVerification: ({ phoneNumber, verificationType }: PhoneVerification) =>
    http.get([
      verificationType === LoyaltyPrograms.Ilvo ? Paths.otpSendIlvo : Paths.otpSend,
      phoneNumber,
    ]),

  vefifyPhoneWithCode: ({
    phoneNumber,
    code,
    verificationType,
  }: PhoneVerification & { code: string }) =>
    http.get([
      verificationType === LoyaltyPrograms.Ilvo ? Paths.otpVerifyIlvo : Paths.otpVerify,
      phoneNumber,
      'code',
      code,
    ]),
});
