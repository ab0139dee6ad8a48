import { createAction } from '@reduxjs/toolkit';

export const resetProductSearchSettings = createAction('RESET_PRODUCT_SEARCH_SETTINGS');
