/*
 * Builds the analytics actions for a sign-in that succeeded or failed. Both functions only return
 * an action, so the caller has to dispatch it.
 */
import { sendAnalyticsEvent } from '@framework/features/analytics/model/actions';
import { transformSignInErrorMessage } from '@framework/features/analytics/model/payloads/errors';

export type SignInMethod = 'email' | 'apple' | 'facebook' | 'google';

export const reportLogin = (method: string) =>
  sendAnalyticsEvent({ name: 'login', data: { method } });

/**
 * The biometric code is optional; biometricLoginSaga passes undefined for an error it cannot
 * classify.
 */
export const reportFailedLogin = (error_category: string, error: unknown, biometricCode?: string) =>
  sendAnalyticsEvent({
    name: 'e_error_login_fail',
    data: {
      error_category,
      error_code: 'loginfail',
      message: transformSignInErrorMessage(error, biometricCode),
    },
  });
