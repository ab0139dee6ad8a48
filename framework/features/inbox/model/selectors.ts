import type { RootState } from '@framework/core/registry';

export const selectNotificationPermissionStatus = ({ notificationInbox }: RootState) =>
  notificationInbox.pushNotificationPermissionStatus;
