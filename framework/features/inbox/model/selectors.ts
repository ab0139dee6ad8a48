/*
 * Reads the inbox slice for screens and sagas.
 */
import type { RootState } from '@framework/core/registry';

/**
 * Returns the stored array itself, so its reference stays the same until the reducer changes the
 * list.
 */
export const selectNotificationInboxData = ({ notificationInbox }: RootState) =>
  notificationInbox.notificationInboxData;

/** Despite its name: true while a message is unread. */
export const selectNotificationInboxDataIsRead = (state: RootState) =>
  selectNotificationInboxData(state).some(({ isRead }) => !isRead);

export const selectNotificationPermissionStatus = ({ notificationInbox }: RootState) =>
  notificationInbox.pushNotificationPermissionStatus;
