import { createAction } from '@reduxjs/toolkit';

export const sendAnalyticsEvent = createAction<{ name: string; data?: object }>(
  'SEND_ANALYTICS_EVENT',
);

export const clearItemListAttributesByContext = createAction<string>(
  'CLEAR_ITEM_LIST_ATTRIBUTES_BY_CONTEXT',
);
export const resetUserSpecificAnalyticsData = createAction('RESET_USER_SPECIFIC_ANALYTICS_DATA');
