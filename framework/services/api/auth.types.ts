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
  credentials?: { userName: string; userPassword?: string };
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
  refreshToken: string;
  /** "GUEST_USER" for a guest. */
  email: string;
  isNewCustomer?: boolean;
}
