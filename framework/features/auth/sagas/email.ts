/*
 * Checks whether an e-mail address has an account, signs a shopper in with her password, and
 * registers her. Signing in and registering both build a token request with byPassword and hand it
 * to userAuthSaga, which puts its own failure action and then rethrows. The sagas here catch that
 * error and put the failure action that belongs to their own request. Registration goes in a fixed
 * order: account, sign-in, follow-up steps, and only then registerSuccess.
 */
import { call, put, select } from 'typed-redux-saga';

import { hasStatus } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { waitForLoadingCompleted } from '@framework/core/sagas/waitFor';
import { guarded } from '@framework/core/sagas/watchers';
import {
  setEmailSubscriptionStatus,
  signInWithEmailFailure,
  signInWithEmailRequest,
  signInWithEmailSuccess,
} from '@framework/core/user/actions';
import { sendAnalyticsEvent } from '@framework/features/analytics/model/actions';
import { fetchOstrelleInfoRequest } from '@framework/features/ilvo/model/actions';
import type { AuthTokenRequest } from '@framework/services/api/auth.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { reportLogin } from '../model/events';
import { readRegistration } from '../model/registration';
import { selectMarketAndLanguage } from '../model/selectors';

const byPassword = ({
  login,
  password,
}: {
  login: string;
  password: string;
}): AuthTokenRequest => ({
  loginType: 'MAGENTO',
  credentials: { userName: login, userPassword: password },
});

export function* verifyEmailSaga({ payload }: ReturnType<typeof actions.verifyEmailRequest>): Saga {
  try {
    yield* call(injectNetworkService().verifyEmail, payload);
    yield* put(actions.verifyEmailSuccess({ emailExist: true }));
  } catch (error) {
    // A 404 counts as an answer, not as a failure: it gives verifyEmailSuccess with emailExist
    // false. Another error, such as a 500 or a lost connection, goes to verifyEmailFailure.
    const isUnknown = hasStatus(error, 404);
    if (isUnknown) yield* put(actions.verifyEmailSuccess({ emailExist: false }));
    else yield* put(actions.verifyEmailFailure(error));
  }
}

export function* signInWithEmailSaga({ payload }: ReturnType<typeof signInWithEmailRequest>): Saga {
  try {
    yield* call(injectSagas().userAuthSaga, byPassword(payload));
    yield* put(reportLogin('Email'));
    yield* put(signInWithEmailSuccess());
  } catch (error) {
    yield* put(signInWithEmailFailure(error));
  }
}

/**
 * When the e-mail address has an account already, gives the refusal instead of throwing it: the account
 * may be the shopper's own, from an earlier try that got no further.
 */
function* makeAccount(payload: ReturnType<typeof actions.registerRequest>['payload']) {
  const { registerUser, verifyEmail } = injectNetworkService();
  const place = yield* select(selectMarketAndLanguage);
  try {
    // The market and language come last, so they win over fields of the same name in the payload.
    yield* call(registerUser, { ...payload, ...place });
    return undefined;
  } catch (error) {
    // The look-up turns its own failure into false, so it can't hide the error that registerUser
    // gave.
    const exists = yield* call(() =>
      verifyEmail(payload.credentials.login).then(
        () => true,
        () => false,
      ),
    );
    if (!exists) throw error;
    return error;
  }
}

export function* registerSaga({ payload }: ReturnType<typeof actions.registerRequest>): Saga {
  try {
    const sagas = injectSagas();
    const { phone, consents } = readRegistration(payload);
    // Undefined after a fresh registration; the refusal when the address already had an account,
    // in which case the password typed is tried on that account.
    const refusal = yield* makeAccount(payload);
    try {
      yield* call(sagas.userAuthSaga, byPassword(payload.credentials), phone);
    } catch (error) {
      // If that password doesn't fit the existing account, the shopper is told why the
      // registration was refused, not that a sign-in failed. After a fresh registration there is
      // no refusal, so the sign-in's own error goes on.
      throw refusal ?? error;
    }
    yield* put(
      sendAnalyticsEvent({
        name: 'sign_up',
        data: { method: 'Email', emailOptIn: payload.is_subscribed },
      }),
    );
    // The shopper has her account and is signed in, whatever the trackers answer.
    if (consents)
      yield* call(guarded(sagas.sendExponeaConsentActionsSaga), {
        newsletter: consents.includes('email'),
      });
    yield* call(sagas.updateNotificationsPermissionStatusSaga);
    // The look-up of the shopper's Ilvo card decides whether she is invited to get one.
    yield* awaitBriefly(() => waitForLoadingCompleted(fetchOstrelleInfoRequest));
    yield* put(actions.registerSuccess());
    yield* put(setEmailSubscriptionStatus(payload.is_subscribed));
  } catch (error) {
    yield* put(actions.registerFailure(error));
  }
}
