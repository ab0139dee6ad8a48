import { createAction } from '@reduxjs/toolkit';

export const syncNotificationInboxRequest = createAction('SYNC_NOTIFICATION_INBOX_REQUEST');

export const updateNotificationPermissionStatusRequest = createAction<{
  pushNotificationPermissionStatus: boolean;
}>('UPDATE_NOTIFICATION_PERMISSION_STATUS_REQUEST');
