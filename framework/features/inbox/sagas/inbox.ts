/*
 * Does the inbox's work with the push service: fetching messages, marking them read, and tying the
 * service's customer to the app's user. Results go back to the store as success or failure
 * actions, so errors of a fetch or a marking do not escape to the watcher.
 */
import { call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import {
  selectIsGuest,
  selectIsUserAuthorized,
  selectUserDetails,
} from '@framework/core/user/selectors';
import { noop } from '@framework/core/toggles/idle';
import { injectNotificationsService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { prepareNotificationInboxData } from '../model/messages';

export function* fetchNotificationInboxSaga(): Saga {
  try {
    // The arrow function keeps the method bound to its service.
    const messages = yield* call(() => injectNotificationsService().fetchNotificationInbox());
    yield* put(actions.fetchNotificationInboxSuccess(prepareNotificationInboxData(messages)));
  } catch (error) {
    yield* put(actions.fetchNotificationInboxFailure(error));
  }
}

export function* updateNotificationAsReadSaga({
  payload,
}: ReturnType<typeof actions.updateNotificationAsReadRequest>): Saga {
  try {
    const isMarked = yield* call(() => injectNotificationsService().markAppInboxAsRead(payload));
    // A refusal comes back as a falsy value and not as an exception; throwing here sends it down
    // the same failure path.
    if (!isMarked) throw new Error('The message was not marked as read');
    yield* put(actions.updateNotificationAsReadSuccess(payload));
  } catch (error) {
    yield* put(actions.updateNotificationAsReadFailure(error));
  }
}

/** The push service serves the inbox of whoever was last identified. */
export function* syncNotificationInboxSaga(): Saga {
  if (!(yield* select(selectIsUserAuthorized))) return;
  // The user's `telephone` is passed on under the name `phone`.
  const { email, telephone } = yield* select(selectUserDetails);
  yield* call(injectSagas().identifyCustomerInExponeaSaga, { email, phone: telephone });
}

export function* logoutActionsSaga(): Saga {
  // Clearing comes before the guest check, so the list is emptied for guests too.
  yield* put(actions.clearNotificationInbox());
  if (yield* select(selectIsGuest)) return;
  // The service reports its own failure, and the sign-out does not wait.
  injectNotificationsService().anonymizeCustomer().catch(noop);
}
