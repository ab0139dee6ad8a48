import { isRefreshTokenExpiredError } from '@framework/core/errors/isRefreshTokenExpiredError';
import { dangerouslyGetStoreInstance } from '@framework/core/store/instance';
import { selectCountry, selectLanguage } from '@framework/core/user/selectors';
import { isSameEmail } from '@framework/core/utils/text';
import { injectSecureUserStorageService } from '../../inject';
import type { TokenEndpoints } from '../auth';
import type { FailedAnswer } from '../http/failures';

/** Gives a function that fetches new tokens, or nothing when those would not mend the failed answer. */
export type Renewal = (
  answer: FailedAnswer,
  tokens: TokenEndpoints,
) => (() => Promise<void>) | undefined;

// A 401 with a message is a refusal, such as of a wrong password; no new token would help.
const isTokenRefused = ({ status, body }: FailedAnswer) => status === 401 && !body.message;

export const updateUserShoppingCart: Renewal = ({ status, body }, tokens) => {
  const storage = injectSecureUserStorageService();
  const { market, language, userEmail } = storage;
  if (status !== 404 || body.error_code !== 'ERROR_CART_NOT_FOUND' || !market || !language) return;
  return async () => {
    const { accessToken, refreshToken } = await tokens.updateAuthToken({ market, language });
    // After a logout in the meantime, this would bring the old session back.
    const isSameSession = storage.accessToken && isSameEmail(storage.userEmail, userEmail);
    if (isSameSession) await storage.setData({ accessToken, refreshToken });
  };
};

export const addRefreshToken: Renewal = (answer, tokens) => {
  const storage = injectSecureUserStorageService();
  const { refreshToken, userEmail, market, language } = storage;
  if (!isTokenRefused(answer) || !refreshToken) return;
  return async () => {
    const renewed = await tokens.refreshAuthToken(refreshToken).catch((error: unknown) => {
      // A guest has no session to lose, so a new token will do.
      const isGuest = userEmail === 'GUEST_USER' && market && language;
      if (!isGuest || !isRefreshTokenExpiredError(error)) throw error;
      return tokens.generateAuthToken({ loginType: 'GUEST', market, language });
    });
    // After a logout or a sign-in in the meantime, this would bring the old session back.
    if (storage.refreshToken === refreshToken) await storage.setData(renewed);
  };
};

export const addAccessTokenIfMissed: Renewal = (answer, tokens) => {
  const storage = injectSecureUserStorageService();
  const state = dangerouslyGetStoreInstance()?.getState();
  const market = state && selectCountry(state);
  const language = state && selectLanguage(state);
  if (!isTokenRefused(answer) || storage.accessToken || !market || !language) return;
  return async () => {
    const guest = await tokens.generateAuthToken({ loginType: 'GUEST', market, language });
    // Signing out has cleared the market and the language too, and every request names them.
    if (!storage.accessToken) await storage.setData({ ...guest, market, language });
  };
};
