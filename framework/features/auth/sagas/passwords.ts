import { call, put, select } from 'typed-redux-saga';

import { isLostAnswer } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import { doOnce } from '@framework/core/sagas/sendOnce';
import { forgetWithSession } from '@framework/core/sagas/session';
import type { Saga } from '@framework/core/sagas/types';
import { reported } from '@framework/core/sagas/watchers';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { resetUserFirstOrderData } from '@framework/features/analytics/model/actions';
import { fetchShoppingCartInfoRequest } from '@framework/features/bag/model/actions';
import { injectNetworkService, injectSecureUserStorageService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { selectMarketAndLanguage } from '../model/selectors';
import { byPassword } from './email';

/** Only a sign-in tells which password is in force. */
function* isInForce(login: string, password: string): Saga<boolean> {
  if (!login) return false;
  const place = yield* select(selectMarketAndLanguage);
  try {
    const { generateAuthToken } = injectNetworkService();
    yield* call(generateAuthToken, { ...byPassword({ login, password }), ...place });
    return true;
  } catch (error) {
    if (isLostAnswer(error)) throw error;
    return false;
  }
}

/** Whose reset was asked for last, as its link does not name her. */
let resetLogin = '';
forgetWithSession(() => {
  resetLogin = '';
});

export function* changePasswordSaga({
  payload,
}: ReturnType<typeof actions.changePasswordRequest>): Saga {
  try {
    const login = injectSecureUserStorageService().userEmail ?? '';
    yield* doOnce(
      `password of ${login}`,
      () => injectNetworkService().changePassword(payload),
      () => isInForce(login, payload.newPassword),
    );
    yield* put(actions.changePasswordSuccess());
  } catch (error) {
    yield* put(actions.changePasswordFailure(error));
  }
}

export function* forgotPasswordSaga({
  payload,
}: ReturnType<typeof actions.forgotPasswordRequest>): Saga {
  try {
    yield* call(injectNetworkService().forgotPassword, payload);
    resetLogin = payload.email;
    yield* put(actions.forgotPasswordSuccess());
  } catch (error) {
    yield* put(actions.forgotPasswordFailure(error));
  }
}

export function* resetPasswordSaga({
  payload,
}: ReturnType<typeof actions.resetPasswordRequest>): Saga {
  try {
    const sagas = injectSagas();
    // After a lost answer its link is spent.
    yield* doOnce(
      `reset ${payload.user_id} ${payload.timestamp}`,
      () => injectNetworkService().resetPassword(payload),
      () => isInForce(resetLogin, payload.new_password),
    );
    // A guest goes on with her session, which holds her bag.
    if (yield* select(selectIsUserAuthorized)) {
      yield* call(sagas.performLogoutSaga);
      // The password is changed by now, whatever becomes of this.
      yield* call(reported(sagas.userAuthSaga), { loginType: 'GUEST' as const });
      yield* put(resetUserFirstOrderData());
      yield* put(fetchShoppingCartInfoRequest());
    }
    yield* put(actions.resetPasswordSuccess());
  } catch (error) {
    yield* put(actions.resetPasswordFailure(error));
  }
}
