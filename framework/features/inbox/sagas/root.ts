/*
 * Connects the inbox actions to their sagas, which are taken from the registry by name.
 */
import { refreshNotificationsPermissionStatus } from '@framework/core/app/actions';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatest } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* notificationInboxRootSaga(): Saga {
  const sagas = injectSagas();

  // A newer fetch replaces one still running, so an older answer cannot overwrite it.
  yield* takeLatest(actions.fetchNotificationInboxRequest, sagas.fetchNotificationInboxSaga);
  // Markings run side by side, because each may concern a different message.
  yield* takeEvery(actions.updateNotificationAsReadRequest, sagas.updateNotificationAsReadSaga);
  yield* takeLatest(actions.syncNotificationInboxRequest, sagas.syncNotificationInboxSaga);
  yield* takeEvery(
    refreshNotificationsPermissionStatus,
    sagas.refreshNotificationsPermissionStatusSaga,
  );
}
