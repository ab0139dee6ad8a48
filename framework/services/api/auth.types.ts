/**
 * Describes what the auth endpoints send and receive. `loginType` names the way of signing in, but
 * the fields that go with it are optional, so the compiler does not notice when one is missing.
 */
export type LoginType = 'GUEST' | 'MAGENTO' | 'BIOMETRIC' | 'APPLE' | 'FACEBOOK' | 'GOOGLE';

export interface MarketAndLanguage {
  market: string;
  language: string;
}

export interface SocialUser {
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
}

export interface AuthTokenRequest extends Partial<MarketAndLanguage> {
  loginType: LoginType;
  credentials?: { userName: string | null; userPassword?: string };
  socialLoginToken?: string;
  user?: SocialUser;
  authorizationCode?: string;
  biometricToken?: string;
  deviceId?: string;
  guestToken?: string;
  mergeCartType?: 'MERGE' | 'SUBSTITUTE';
}

export interface AuthTokenResponse {
  accessToken: string;
  /**
   * The key under which refreshAuthToken shares a renewal.
   */
  refreshToken: string;
  /** "GUEST_USER" for a guest. */
  email: string;
  isNewCustomer?: boolean;
}

/**
 * Sent as it stands, apart from market and language, so a renamed field changes the request.
 */
export interface Registration {
  credentials: { login: string; password: string };
  user: { firstName: string; lastName: string };
  is_subscribed: boolean;
  dob: string | null;
  extension_attributes: {
    is_verified: boolean;
    is_subscribed: boolean;
    customer_gender: string | null;
  };
  custom_attributes: { attribute_code: string; value: string }[];
}

/**
 * Also sent unchanged, whereas changePassword translates the names of PasswordChange into the
 * gateway's.
 */
export interface PasswordReset {
  timestamp: string;
  user_id: string;
  reset_token: string;
  new_password: string;
}

export interface PasswordChange {
  currentPassword: string;
  newPassword: string;
}

export interface PhoneVerification {
  phoneNumber: string;
  /** A loyalty programme's code. */
  verificationType?: string;
}
