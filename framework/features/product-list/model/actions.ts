import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type { SearchSettings, SearchType } from '@framework/services/api/catalogue.types';

export const [
  fetchProductSearchSettingsRequest,
  fetchProductSearchSettingsSuccess,
  fetchProductSearchSettingsFailure,
] = requestActions<void, Record<SearchType, SearchSettings>>('FETCH_PRODUCT_SEARCH_SETTINGS');

export const resetProductSearchSettings = createAction('RESET_PRODUCT_SEARCH_SETTINGS');
