import { RequestError } from './RequestError';

/** The back end refused to refresh the session, so it is over. */
export const isRefreshTokenExpiredError = (error: unknown): boolean =>
  error instanceof RequestError &&
  error.status === 401 &&
  (error.path.includes('/auth/refreshToken') || error.message.includes('Refresh'));
