/*
 * Defines the actions through which the inbox screens, sagas and reducer talk to each other. A
 * saga answers a request with the success or failure action of the same group, and the reducer
 * stores what the success carries.
 */
import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';

import type { NotificationInboxItem, NotificationReference } from './types';

export const [
  fetchNotificationInboxRequest,
  fetchNotificationInboxSuccess,
  fetchNotificationInboxFailure,
] = requestActions<void, NotificationInboxItem[]>('FETCH_NOTIFICATION_INBOX');

export const [
  updateNotificationAsReadRequest,
  updateNotificationAsReadSuccess,
  updateNotificationAsReadFailure,
] = requestActions<NotificationReference, NotificationReference>('UPDATE_NOTIFICATION_AS_READ');

export const syncNotificationInboxRequest = createAction('SYNC_NOTIFICATION_INBOX_REQUEST');

export const clearNotificationInbox = createAction('CLEAR_NOTIFICATION_INBOX');

/**
 * Has no success or failure partner here: the reducer stores the payload directly.
 */
export const updateNotificationPermissionStatusRequest = createAction<{
  pushNotificationPermissionStatus: boolean;
}>('UPDATE_NOTIFICATION_PERMISSION_STATUS_REQUEST');
