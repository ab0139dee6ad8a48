/*
 * Fixed values for account features: consents, unseen updates, social sign-in, biometric errors
 * and a resend delay. Where an object and a type share a name, the object serves at run time and
 * the type is derived from it, so a new entry widens both.
 */
import type { ValueOf } from '../utils/types';

export const CommunicationConsentType = {
  Email: 'email',
  Mobile: 'mobile',
  WhatsApp: 'whatsapp',
} as const;
export type CommunicationConsentType = ValueOf<typeof CommunicationConsentType>;

export const COMMUNICATION_CONSENT_ATTRIBUTE_CODE = 'communication_preference';
/**
 * One attribute value can carry several consents when joined with this, as in `email,whatsapp`, so
 * no consent value may contain a comma.
 */
export const COMMUNICATION_CONSENT_SEPARATOR = ',';

export const MyAccountUnseenUpdates = {
  Favorites: 'favorites',
  Notifications: 'notifications',
} as const;
export type MyAccountUnseenUpdates = ValueOf<typeof MyAccountUnseenUpdates>;

export const SOCIAL_AUTH_TYPES: readonly string[] = ['APPLE', 'FACEBOOK', 'GOOGLE'];

export const BIOMETRIC_ERRORS = {
  cancelIOS: 'ERROR_BIOMETRIC_CANCEL_IOS',
  cancelAndroid: 'ERROR_BIOMETRIC_CANCEL_ANDROID',
  iosError: 'BIOMETRIC_IOS_ERROR',
  androidError: 'BIOMETRIC_ANDROID_ERROR',
} as const;

export const SECONDS_TO_RESEND = 60;
