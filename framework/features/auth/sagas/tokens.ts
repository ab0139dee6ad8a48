import { call, put, select } from 'typed-redux-saga';

import { isRefreshTokenExpiredError } from '@framework/core/errors/isRefreshTokenExpiredError';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { setAuthorization } from '@framework/core/user/actions';
import {
  selectIsAuthorized,
  selectIsGuestAuthorized,
  selectIsUserAuthorized,
  selectUserEmail,
} from '@framework/core/user/selectors';
import { getJWTPayload } from '@framework/services/getJWTPayload';
import { injectNetworkService, injectSecureUserStorageService } from '@framework/services/inject';

import { selectMarketAndLanguage } from '../model/selectors';

/** Ends with a token for the current market and language: the held session's, or a new guest's. */
export function* initializeTokenSaga(): Saga {
  const sagas = injectSagas();
  const { accessToken, userEmail } = injectSecureUserStorageService();
  // A phone that could not delete a customer's session may give it back to the guest after her.
  const isLeftOver =
    !!userEmail && userEmail !== 'GUEST_USER' && (yield* select(selectIsGuestAuthorized));
  if (accessToken && !isLeftOver) yield* call(sagas.refreshAuthTokenIfNeededSaga, { accessToken });
  // A phone set up from a backup has the customer's data, but never her tokens.
  else if (yield* select(selectIsUserAuthorized)) yield* call(sagas.performLogoutSaga);
  else yield* put(setAuthorization({ isAuthorised: false, isGuest: false }));

  if (yield* select(selectIsAuthorized)) yield* call(sagas.updateUserAuthTokenSaga);
  else yield* call(sagas.userAuthSaga, { loginType: 'GUEST' as const });
}

export function* refreshAuthTokenIfNeededSaga({ accessToken }: { accessToken: string }): Saga {
  const { refreshToken, setData } = injectSecureUserStorageService();
  const expiry = getJWTPayload(accessToken)?.exp;
  if (expiry === undefined || expiry * 1000 >= Date.now() || !refreshToken) return;
  try {
    yield* call(setData, yield* call(injectNetworkService().refreshAuthToken, refreshToken));
  } catch (error) {
    // After any other failure the old token stays, and the next 401 tries again.
    if (isRefreshTokenExpiredError(error)) yield* call(injectSagas().performLogoutSaga);
  }
}

export function* updateUserAuthTokenSaga({ forceUpdate = false } = {}): Saga {
  const storage = injectSecureUserStorageService();
  const { market, language } = yield* select(selectMarketAndLanguage);
  if (!forceUpdate && storage.market === market && storage.language === language) return;

  const { accessToken, refreshToken } = yield* call(injectNetworkService().updateAuthToken, {
    market,
    language,
  });
  yield* call(storage.setData, { accessToken, refreshToken, market, language });
  yield* call(injectSagas().updateAnalyticsUserPropertiesSaga, {
    type: 'update' as const,
    jwt: accessToken,
    userEmail: yield* select(selectUserEmail),
  });
}
