/*
 * Turns a sign-in with Facebook, Google or Apple into a session. The three login sagas each hand
 * signInWith a provider name and a generator that fetches the proof from the platform; signInWith
 * runs it, adds the login type, passes both to userAuthSaga and dispatches success or failure.
 * appleTokenRevokeSaga works apart from that path: it takes the user id that an Apple sign-in has
 * stored, asks for the state of that credential, and requests a logout when it is revoked.
 */
import { call, put, select } from 'typed-redux-saga';

import { createAppleLoginDataMissedError, RequestError } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import * as actions from '@framework/core/user/actions';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { isIOS } from '@framework/platform/os';
import type { SocialLogin } from '@framework/platform/socialSignIn';
import type { AuthTokenRequest } from '@framework/services/api/auth.types';
import {
  injectCrashlyticsService,
  injectLocaleService,
  injectSecureUserStorageService,
  injectSocialAuthService,
} from '@framework/services/inject';

import { reportFailedLogin, reportLogin } from '../model/events';

type Proof = Omit<AuthTokenRequest, 'loginType'>;

const PROVIDERS = {
  Facebook: {
    loginType: 'FACEBOOK',
    category: 'loginfail_fb',
    success: actions.facebookLoginSuccess,
    failure: actions.facebookLoginFailure,
  },
  Google: {
    loginType: 'GOOGLE',
    category: 'loginfail_gg',
    success: actions.googleLoginSuccess,
    failure: actions.googleLoginFailure,
  },
  Apple: {
    loginType: 'APPLE',
    category: 'loginfail_ap',
    success: actions.appleLoginSuccess,
    failure: actions.appleLoginFailure,
  },
} as const;

/**
 * The proof arrives as a generator that has not started. It first runs at `yield* proof`, inside
 * the try, so an error from the provider's prompt ends in the same failure action as a refusal
 * from userAuthSaga.
 */
function* signInWith(provider: keyof typeof PROVIDERS, proof: Saga<Proof>): Saga {
  const { loginType, category, success, failure } = PROVIDERS[provider];
  try {
    yield* call(injectSagas().userAuthSaga, { ...(yield* proof), loginType });
    yield* put(reportLogin(provider));
    yield* put(success());
  } catch (error) {
    yield* put(reportFailedLogin(category, error));
    yield* put(failure(error));
  }
}

function* ask(provider: () => Promise<SocialLogin>): Saga<Proof> {
  const { token, user } = yield* call(provider);
  return { socialLoginToken: token, user };
}

/** Apple tells the names only the first time, so they are kept for every later sign-in. */
function* askApple(): Saga<Proof> {
  const storage = injectSecureUserStorageService();
  const { token, authorizationCode, user } = yield* call(
    injectSocialAuthService().handleAppleLogin,
  );
  // Names are stored only as a complete pair, so an answer that lacks one of them cannot overwrite
  // what was kept before.
  if (user.firstName && user.lastName) yield* call(storage.setAppleNames, user);
  if (user.id) yield* call(storage.setAppleUserId, user.id);

  const stored = yield* call(storage.getAppleNames, user.id);
  // Each name falls back by itself, and `||` passes over an empty string as well as undefined: no
  // first name from Apple and a stored "Dana" give "Dana".
  const firstName = user.firstName || stored?.firstName;
  const lastName = user.lastName || stored?.lastName;
  // Thrown while signInWith is still collecting the proof, so userAuthSaga is not called at all.
  if (!firstName || !lastName) {
    throw new RequestError(
      createAppleLoginDataMissedError(injectLocaleService().t('signIn.appleLoginTips')),
    );
  }
  // Dispatched before userAuthSaga starts, because signInWith needs the finished proof first.
  yield* put(actions.updateUserNames({ firstName, lastName }));
  return { socialLoginToken: token, authorizationCode, user: { firstName, lastName } };
}

export function* facebookLoginSaga(): Saga {
  yield* signInWith('Facebook', ask(injectSocialAuthService().handleFacebookLogin));
}

export function* googleLoginSaga(): Saga {
  yield* signInWith('Google', ask(injectSocialAuthService().handleGoogleLogin));
}

export function* appleLoginSaga(): Saga {
  yield* signInWith('Apple', askApple());
}

export function* appleTokenRevokeSaga(appState: string): Saga {
  if (appState !== 'active' || !isIOS) return;
  try {
    const storage = injectSecureUserStorageService();
    const userId = yield* call(storage.getAppleUserId);
    if (!userId) return;
    if ((yield* call(injectSocialAuthService().getAppleCredentialState, userId)) !== 'revoked')
      return;
    // A guest has no customer session to end, so only the logout depends on this check; the stored
    // id is overwritten either way.
    if (yield* select(selectIsUserAuthorized)) yield* put(actions.logoutRequest());
    yield* call(storage.setAppleUserId, '');
  } catch (error) {
    // A failed check is logged and goes no further, so the session stays as it was.
    injectCrashlyticsService().log('appleTokenRevokeSaga', error, 'info');
  }
}
