import { createAction } from '@reduxjs/toolkit';

export const syncNotificationInboxRequest = createAction('SYNC_NOTIFICATION_INBOX_REQUEST');
