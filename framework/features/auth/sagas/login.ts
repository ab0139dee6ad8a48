import { call, put, select, spawn } from 'typed-redux-saga';

import { SOCIAL_AUTH_TYPES } from '@framework/core/constants/account';
import { navigationService } from '@framework/core/navigation/navigationService';
import { injectSagas } from '@framework/core/registry';
import { guestSignedIn } from '@framework/core/sagas/session';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import { setAuthorization } from '@framework/core/user/actions';
import { selectIsGuestAuthorized, selectIsUserAuthorized } from '@framework/core/user/selectors';
import { isSameEmail } from '@framework/core/utils/text';
import {
  clearItemListAttributesByContext,
  sendAnalyticsEvent,
} from '@framework/features/analytics/model/actions';
import { selectShoppingCartItemsCount } from '@framework/features/bag/model/selectors';
import { resetIlvoData } from '@framework/features/ilvo/model/actions';
import type { AuthTokenRequest } from '@framework/services/api/auth.types';
import { injectNetworkService, injectSecureUserStorageService } from '@framework/services/inject';

import { userAuthFailure } from '../model/actions';
import { selectMarketAndLanguage } from '../model/selectors';
import { welcome, type Login } from './welcome';

export function* getIsCheckoutProcessInitiated(): Saga<boolean> {
  return navigationService.getIsScreenPresentInNavigation('secureCheckout');
}

/** Gives nothing when a customer has signed in while a guest's slow token was on its way. */
function* openSession(request: AuthTokenRequest): Saga<Login | undefined> {
  const { loginType, credentials } = request;
  const storage = injectSecureUserStorageService();
  const isGuest = loginType === 'GUEST';
  const place = yield* select(selectMarketAndLanguage);
  const guestToken = !isGuest && (yield* select(selectIsGuestAuthorized)) && storage.accessToken;
  const isInCheckout = yield* call(injectSagas().getIsCheckoutProcessInitiated);

  if (guestToken) yield* spawn(guarded(injectSagas().sendMergeCartAnalyticsSaga));
  // In checkout the shopper pays for the bag she sees, so it replaces her account's.
  const replacesBag = isInCheckout && (yield* select(selectShoppingCartItemsCount)) > 0;
  const tokenRequest: AuthTokenRequest = {
    ...request,
    ...place,
    ...(guestToken && { guestToken, mergeCartType: replacesBag ? 'SUBSTITUTE' : 'MERGE' }),
  };
  const earlierToken = storage.accessToken;
  const answer = yield* call(injectNetworkService().generateAuthToken, tokenRequest);
  const isOvertaken = isGuest && !!storage.accessToken && storage.accessToken !== earlierToken;
  if (isOvertaken && storage.userEmail !== 'GUEST_USER') return undefined;
  // A refused sign-in leaves a guest the Ilvo card that her bag counts points for.
  yield* put(resetIlvoData());
  if (!guestToken) yield* put(clearItemListAttributesByContext('cart'));
  if (answer.isNewCustomer && SOCIAL_AUTH_TYPES.includes(loginType)) {
    yield* put(
      sendAnalyticsEvent({ name: 'sign_up', data: { method: loginType, emailOptIn: false } }),
    );
  }

  const { accessToken, refreshToken } = answer;
  const previousEmail = storage.userEmail ?? '';
  const email = (loginType === 'BIOMETRIC' && credentials?.userName) || answer.email;
  // The guest's token that was stored meanwhile may have a bag by now, so it stays.
  if (!isOvertaken) yield* call(storage.setData, { accessToken, refreshToken, email, ...place });
  // A link can lead a signed-in customer to the sign-in form, and someone else may fill it in.
  if (!(yield* select(selectIsUserAuthorized))) {
    if (!isGuest) yield* put(guestSignedIn());
  } else if (!email || !isSameEmail(email, previousEmail)) {
    yield* call(injectSagas().logoutActionsSaga);
    yield* call(injectSagas().resetSessionSpecificDataSaga);
    navigationService.closeTabsBehind();
  }
  yield* put(setAuthorization({ isAuthorised: true, isGuest }));
  return { isGuest, isInCheckout, answer, email, previousEmail };
}

/** Every way of signing in ends here, a guest's too. Only registration gives a phone number. */
export function* userAuthSaga(request: AuthTokenRequest, phone?: string): Saga {
  try {
    const login = yield* call(openSession, request);
    // The shopper may sign out before the last step of the welcome.
    if (login) yield* call(guarded(welcome), { ...login, phone });
  } catch (error) {
    yield* put(userAuthFailure(error));
    throw error;
  }
}
