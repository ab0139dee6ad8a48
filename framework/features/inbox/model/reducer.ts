import { createReducer } from '@reduxjs/toolkit';

import { updateNotificationPermissionStatusRequest } from './actions';

const initialState = { pushNotificationPermissionStatus: false };

export const notificationInbox = createReducer(initialState, (builder) =>
  builder.addCase(updateNotificationPermissionStatusRequest, (state, { payload }) => {
    state.pushNotificationPermissionStatus = payload.pushNotificationPermissionStatus;
  }),
);
