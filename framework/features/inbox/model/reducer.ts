/*
 * Holds the messages and the push permission in one slice. Messages are replaced as a whole by a
 * fetch and marked read one at a time.
 */
import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type { NotificationInboxItem } from './types';

export interface NotificationInboxState {
  notificationInboxData: NotificationInboxItem[];
  pushNotificationPermissionStatus: boolean;
}

const initialState: NotificationInboxState = {
  notificationInboxData: [],
  pushNotificationPermissionStatus: false,
};

export const notificationInbox = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.fetchNotificationInboxSuccess, (state, { payload }) => {
      state.notificationInboxData = payload;
    })
    .addCase(actions.updateNotificationAsReadSuccess, (state, { payload }) => {
      // `||=` keeps messages that were read before as they are; an id that is not in the list
      // changes nothing.
      for (const message of state.notificationInboxData)
        message.isRead ||= message.id === payload.id;
    })
    .addCase(actions.updateNotificationPermissionStatusRequest, (state, { payload }) => {
      state.pushNotificationPermissionStatus = payload.pushNotificationPermissionStatus;
    })
    .addCase(actions.clearNotificationInbox, (state) => {
      // The permission belongs to the device and outlasts the messages.
      state.notificationInboxData = [];
    }),
);
