/*
 * Turns sign-in, cart and form errors into the texts and codes that analytics receives. Sign-in
 * errors are first read through describeError, and the platform then decides the wording and
 * category of biometric failures.
 */
import { getSHA256 } from '@framework/core/utils/cipher';
import { isAndroid } from '@framework/platform/os';
import { injectLocaleService } from '@framework/services/inject';
import type { Translate } from '@framework/services/locale/LocaleService';

import { getReportedKeys } from '../englishNames';

const BIOMETRIC_TEXT_KEYS: Partial<Record<string, string>> = {
  BIOMETRIC_IOS_ERROR: 'signIn.authenticationFailed',
  BIOMETRIC_ANDROID_ERROR: 'signIn.noFingerprint',
};

/**
 * Accepts whatever was thrown: null or a plain string gives an empty message and no status instead
 * of an exception. A status of 0 counts as none.
 */
export function describeError(error: unknown) {
  const { status, message }: { status?: unknown; message?: unknown } =
    error && typeof error === 'object' ? error : {};
  return { hasStatus: !!status, message: typeof message === 'string' ? message : '' };
}

/**
 * An error with a status keeps its own message, even an empty one. Otherwise the text names the
 * platform, and an unknown biometric code leaves nothing after the colon.
 */
export function transformSignInErrorMessage(error: unknown, biometricErrorCode?: string) {
  const { hasStatus, message } = describeError(error);
  if (hasStatus) return message;
  const key = BIOMETRIC_TEXT_KEYS[biometricErrorCode ?? ''];
  return `${isAndroid ? 'Android' : 'iOS'} system error: ${key ? injectLocaleService().t(key) : ''}`;
}

export function transformBiometricSignInErrorCategory(isFaceIdEnabled: boolean) {
  if (isAndroid) return 'loginfail_ab';
  return isFaceIdEnabled ? 'loginfail_fi' : 'loginfail_fp';
}

/**
 * An id of 0 is kept; only null and undefined leave the part after the underscore empty.
 */
export const transformCheckoutCartErrorCode = (cartId?: string | number | null) =>
  `cartid_${cartId ?? ''}`;

/** The token opens its cart to whoever holds it, so only its digest leaves the app. */
export const transformCheckoutCartTokenErrorCode = (cartToken: string) =>
  `cartToken_${getSHA256(cartToken)}`;

/**
 * The message shows the field's label, or an empty text when the field is not found or has no
 * label.
 */
export const transformCustomErrorMessage = (
  fieldName: string,
  messageKey: string,
  formFields: readonly { name: string; label?: string }[],
  translate: Translate,
) =>
  translate(getReportedKeys(messageKey), {
    fieldName: formFields.find(({ name }) => name === fieldName)?.label ?? '',
  });
