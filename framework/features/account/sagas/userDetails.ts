/*
 * Reads and saves the customer's profile and consents, and keeps the store and the push service in
 * step with the back end. The sagas for the request actions catch their errors and end with a
 * success or failure action. Helpers that other sagas call, such as
 * `fetchUserDetailsIfNeededSaga`, let errors pass to the caller. Network calls come before store
 * updates, so the store changes once the back end has accepted a save.
 */
import { call, put, select, spawn } from 'typed-redux-saga';

import {
  COMMUNICATION_CONSENT_SEPARATOR,
  CommunicationConsentType,
} from '@framework/core/constants/account';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import * as actions from '@framework/core/user/actions';
import { prepareUserDetails } from '@framework/core/user/prepare';
import {
  selectUserCommunicationsConsentList,
  selectUserDetails,
  selectUserEmail,
  selectUserTelephone,
} from '@framework/core/user/selectors';
import type { UserDetails } from '@framework/core/user/types';
import { injectNetworkService } from '@framework/services/inject';

import {
  convertToExponeaConsents,
  getUpdatedUserCommunicationConsentList,
  prepareUpdateCommunicationConsentsPayload,
} from '../model/consents';
import { prepareUpdateMyDetailsPayload } from '../model/profile';

/** Tells the push service of a number that differs from the stored one, without waiting for it. */
function* shareNewTelephone({ telephone, email }: Pick<UserDetails, 'telephone' | 'email'>): Saga {
  // Must run before the success action, because that action brings the new number into the store
  // and the two would no longer differ.
  if (telephone === (yield* select(selectUserTelephone))) return;
  // A spawned task is detached, so the caller goes on at once and is not held up by a slow answer.
  yield* spawn(guarded(injectSagas().identifyCustomerInExponeaSaga), { phone: telephone, email });
}

export function* fetchUserDetailsSaga({
  payload,
}: ReturnType<typeof actions.fetchUserDetailsRequest>): Saga {
  try {
    const customer = yield* call(injectNetworkService().getUserDetails);
    // A request without a payload shares the number; only an explicit false turns this off, so a
    // payload that leaves the field out shares it too.
    if (!payload || payload.shouldUpdatePhoneNumberInExponea !== false)
      yield* shareNewTelephone(prepareUserDetails(customer));
    yield* put(actions.fetchUserDetailsSuccess(customer));
  } catch (error) {
    yield* put(actions.fetchUserDetailsFailure(error));
  }
}

export function* fetchUserDetailsIfNeededSaga(): Saga<UserDetails> {
  // The email marks a loaded profile. If it is missing, the details go through the store first, so
  // the value returned below has the same shape in both cases.
  if (!(yield* select(selectUserEmail)))
    yield* put(actions.fetchUserDetailsSuccess(yield* call(injectNetworkService().getUserDetails)));
  return yield* select(selectUserDetails);
}

export function* updateUserDetailsSaga({
  payload: values,
}: ReturnType<typeof actions.updateUserDetailsRequest>): Saga {
  try {
    // The registry's part is spread last, so any key it returns replaces the same key of the basic
    // payload as a whole; nested values are not merged.
    yield* call(injectNetworkService().updateUserDetails, {
      ...prepareUpdateMyDetailsPayload(values),
      ...(yield* call(injectSagas().prepareUpdateMyDetailsPlendorDataSaga, values)),
    });
    // Comes after the save, so a number the back end refused is not shared.
    yield* shareNewTelephone(values);
    yield* put(actions.updateUserDetailsSuccess(values));
  } catch (error) {
    yield* put(actions.updateUserDetailsFailure(error));
  }
}

/** Saves the number of a customer whose profile has none yet. */
export function* updateUserPhoneNumberSaga(telephone: string): Saga {
  const sagas = injectSagas();
  // A failed read of the profile is thrown to the caller, whereas a failed save ends in the
  // failure action inside `updateUserDetailsSaga`.
  const profile = yield* call(sagas.fetchUserDetailsIfNeededSaga);
  // An existing number is kept: nothing is sent, even if the given one differs.
  if (profile.telephone) return;
  yield* call(
    sagas.updateUserDetailsSaga,
    actions.updateUserDetailsRequest({ ...profile, telephone, isPhoneNumberUpdate: true }),
  );
}

export function* updateUserConsentsSaga({
  payload: change,
}: ReturnType<typeof actions.updateUserConsentsRequest>): Saga {
  try {
    // The request repeats the customer's names and all channels, so her profile must be known.
    const profile = yield* call(injectSagas().fetchUserDetailsIfNeededSaga);
    // Read after the profile, since that step may have just filled the store; read earlier, the
    // list could lack the customer's existing channels and the save would drop them.
    const current = yield* select(selectUserCommunicationsConsentList);
    const channels = getUpdatedUserCommunicationConsentList(current, change);
    // The back end takes a blank for "none", never an empty text.
    const value = channels.join(COMMUNICATION_CONSENT_SEPARATOR) || ' ';
    // Tests for the key and not its value, so switching email off counts as touched just like
    // switching it on.
    const isEmailTouched = CommunicationConsentType.Email in change;

    yield* call(
      injectNetworkService().updateUserDetails,
      prepareUpdateCommunicationConsentsPayload(value, profile, isEmailTouched),
    );
    // The push service gets just the changed channels, while the back end received the full list.
    yield* call(injectSagas().sendExponeaConsentActionsSaga, convertToExponeaConsents(change));
    // Stores the same text that was sent. If `email` was the sole channel and is switched off, the
    // list is empty and both get the blank.
    yield* put(actions.setUserCommunicationConsents(value));
    if (isEmailTouched)
      yield* put(
        actions.setEmailSubscriptionStatus(channels.includes(CommunicationConsentType.Email)),
      );
    yield* put(actions.updateUserConsentsSuccess());
  } catch (error) {
    yield* put(actions.updateUserConsentsFailure(error));
  }
}
