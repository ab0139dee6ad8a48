/*
 * Reports the push permission as a consent event and remembers the last reported status in
 * storage. Both exported sagas share `reportPermission` and differ in whether an unchanged status
 * is sent.
 */
import { call, put } from 'typed-redux-saga';

import { storageKeys } from '@framework/core/constants/storageKeys';
import type { Saga } from '@framework/core/sagas/types';
import { sendAnalyticsEvent } from '@framework/features/analytics/model/actions';
import { injectNotificationsService, injectStorageService } from '@framework/services/inject';
import { logDebug } from '@framework/services/logDebug';

const KEY = storageKeys.notifications_permission_status;

function* reportPermission(when: 'always' | 'ifChanged'): Saga {
  try {
    const storage = injectStorageService();
    const status = yield* call(() =>
      injectNotificationsService().getNotificationsPermissionStatus(),
    );
    // With nothing stored yet, the status counts as changed and is reported.
    const hasChanged = status !== (yield* call(() => storage.getItem(KEY)));
    if (hasChanged || when === 'always') {
      // Whatever is not 'granted' counts as a rejection.
      const action = status === 'granted' ? 'accept' : 'reject';
      yield* put(
        sendAnalyticsEvent({ name: 'consent', data: { category: 'mobile_push', action } }),
      );
    }
    // Stored after the event is dispatched: if an earlier step fails, the old value remains and
    // the next refresh tries again.
    if (hasChanged) yield* call(() => storage.setItem(KEY, status));
  } catch (error) {
    logDebug('The notification permission was not reported', error);
  }
}

export function* refreshNotificationsPermissionStatusSaga(): Saga {
  yield* reportPermission('ifChanged');
}

/** After a sign-in, when the push service's new customer has no consent on record yet. */
export function* updateNotificationsPermissionStatusSaga(): Saga {
  yield* reportPermission('always');
}
