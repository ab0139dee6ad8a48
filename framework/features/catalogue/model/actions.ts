/*
 * Defines the actions through which the catalogue hooks talk to the store. Each server call has a
 * request, success and failure action that share one base name, and the tab choices are plain
 * actions that carry an index.
 */
import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type { SearchSettings, SearchType } from '@framework/services/api/catalogue.types';

import type { CategoryAnalyticsMetadata, ShopCategory } from './categories';

/**
 * The `void` lets a request be dispatched without an argument, as useCategoriesLoading does.
 */
type CategoriesRequest = { dyPageLayoutChoiceSelectorName?: string } | void;

export const [fetchShopCategoriesRequest, fetchShopCategoriesSuccess, fetchShopCategoriesFailure] =
  requestActions<CategoriesRequest, ShopCategory[]>('FETCH_SHOP_CATEGORIES');

/**
 * Kept apart from the fetch, although the types are the same, so that a pull to refresh has a
 * loading state of its own and does not bring back the page loader.
 */
export const [
  refreshShopCategoriesRequest,
  refreshShopCategoriesSuccess,
  refreshShopCategoriesFailure,
] = requestActions<CategoriesRequest, ShopCategory[]>('REFRESH_SHOP_CATEGORIES');

/**
 * The success repeats the `categoryId`, since the list alone does not tell which parent it was
 * requested for.
 */
export const [
  fetchShopSubCategoriesRequest,
  fetchShopSubCategoriesSuccess,
  fetchShopSubCategoriesFailure,
] = requestActions<
  { categoryId: string; analyticsMetadata?: CategoryAnalyticsMetadata },
  { categoryId: string; categories: ShopCategory[] }
>('FETCH_SHOP_SUB_CATEGORIES');

export const [
  fetchProductSearchSettingsRequest,
  fetchProductSearchSettingsSuccess,
  fetchProductSearchSettingsFailure,
] = requestActions<void, Record<SearchType, SearchSettings>>('FETCH_PRODUCT_SEARCH_SETTINGS');

export const resetProductSearchSettings = createAction('RESET_PRODUCT_SEARCH_SETTINGS');

export const setShopCategories = createAction<ShopCategory[]>('SET_SHOP_CATEGORIES');

/**
 * The type string says just CATEGORY where the creator says RootCategory, so code that matches on
 * strings must use the string as written.
 */
export const changeSelectedRootCategoryIndex = createAction<number>(
  'CHANGE_SELECTED_CATEGORY_TAB_INDEX',
);
export const changeSelectedL2CategoryIndex = createAction<number>(
  'CHANGE_SELECTED_L2_CATEGORY_TAB_INDEX',
);
