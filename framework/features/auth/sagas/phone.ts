/*
 * Asks for a code to be sent to a phone number and then has the code checked. The check goes
 * through one of two calls, chosen by the screen the shopper came from, a feature toggle and
 * whether she is a guest.
 */
import { call, put, select } from 'typed-redux-saga';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsGuest } from '@framework/core/user/selectors';
import { linkIlvoCard } from '@framework/features/ilvo/shared/linkIlvoCard';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';

export function* requestPhoneVerificationSaga({
  payload,
}: ReturnType<typeof actions.phoneVerificationRequest>): Saga {
  try {
    yield* call(injectNetworkService().requestPhoneVerification, payload);
    yield* put(actions.phoneVerificationSuccess());
  } catch (error) {
    yield* put(actions.phoneVerificationFailure(error));
  }
}

export function* verifyPhoneWithCodeSaga({
  payload,
}: ReturnType<typeof actions.verifyPhoneWithCodeRequest>): Saga {
  try {
    const { ostrelleIdentifierId, phoneNumber, code, fromRouteName } = payload;
    // For a customer, the back end checks the code and links her Ilvo card in one call.
    const linksCard =
      fromRouteName === 'signInWithIlvo' &&
      (yield* select(selectFeatureToggles))?.isFeatureJoinIlvoEnabled &&
      !(yield* select(selectIsGuest));
    // A guest coming from signInWithIlvo fails the last condition, so her code is checked without
    // linking a card. The same happens while the toggles are undefined. An error from either
    // branch reaches the catch below.
    if (linksCard) {
      yield* linkIlvoCard(ostrelleIdentifierId, phoneNumber, code);
    } else {
      yield* call(injectNetworkService().vefifyPhoneWithCode, payload);
    }
    yield* put(actions.verifyPhoneWithCodeSuccess(fromRouteName));
  } catch (error) {
    yield* put(actions.verifyPhoneWithCodeFailure(error));
  }
}
