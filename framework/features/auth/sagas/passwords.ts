/*
 * Changes, recovers and resets passwords through the network service, with a success or failure
 * action as the outcome. Only the reset touches the session: a signed-in customer is logged out
 * and a guest's session is requested in its place.
 */
import { call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { reported } from '@framework/core/sagas/watchers';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { resetUserFirstOrderData } from '@framework/features/analytics/model/actions';
import { fetchShoppingCartInfoRequest } from '@framework/features/bag/model/actions';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';

export function* changePasswordSaga({
  payload,
}: ReturnType<typeof actions.changePasswordRequest>): Saga {
  try {
    yield* call(injectNetworkService().changePassword, payload);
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
    // A refused reset jumps to the catch, so the session is left as it was.
    yield* call(injectNetworkService().resetPassword, payload);
    // A guest goes on with her session, which holds her bag.
    if (yield* select(selectIsUserAuthorized)) {
      // Called without logoutSaga around it, so no logoutSuccess is put and an error here ends in
      // resetPasswordFailure.
      yield* call(sagas.performLogoutSaga);
      // The password is changed by now, even if no guest's token can be had.
      yield* call(reported(sagas.userAuthSaga), { loginType: 'GUEST' as const });
      yield* put(resetUserFirstOrderData());
      // Comes after the guest sign-in, since the bag to show is no longer the customer's.
      yield* put(fetchShoppingCartInfoRequest());
    }
    yield* put(actions.resetPasswordSuccess());
  } catch (error) {
    yield* put(actions.resetPasswordFailure(error));
  }
}
