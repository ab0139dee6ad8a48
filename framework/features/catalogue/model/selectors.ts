import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@framework/core/registry';

import {
  createViewAllCategory,
  getCategoriesByParentIndex,
  getRootCategories,
  getSubcategoriesByParentId,
} from './categories';

export const selectShopCategories = (state: RootState) => state.shopCategories.categories;
export const selectIsShopCategoriesLoaded = (state: RootState) => state.shopCategories.isLoaded;
export const selectSelectedRootCategoryIndex = (state: RootState) =>
  state.shopCategories.selectedRootCategoryIndex;
export const selectSelectedL2CategoryIndex = (state: RootState) =>
  state.shopCategories.selectedL2CategoryIndex;

export const selectRootShopCategories = createSelector(selectShopCategories, getRootCategories);

export const selectShopCategoryById = (state: RootState, id: string | undefined) =>
  selectShopCategories(state).find((category) => category.id === id);

/** An id that is no category's, such as that of the search results, passes through. */
export const selectShopCategoryRequestId = (state: RootState, id: string) =>
  selectShopCategoryById(state, id)?.idForRequest ?? id;

export const selectL1Subcategories = createSelector(
  [selectShopCategories, selectRootShopCategories, selectSelectedRootCategoryIndex],
  getCategoriesByParentIndex,
);

export const selectL2Subcategories = createSelector(
  [selectShopCategories, selectL1Subcategories, selectSelectedL2CategoryIndex],
  getCategoriesByParentIndex,
);

export const selectSelectedRootCategory = (state: RootState) =>
  selectRootShopCategories(state)[selectSelectedRootCategoryIndex(state)];

export const selectSelectedL2Category = (state: RootState) =>
  selectL1Subcategories(state)[selectSelectedL2CategoryIndex(state)];

interface SubcategoriesQuery {
  initialCategoryId?: string;
  withViewAll?: boolean;
}

export const selectShopSubCategoriesForSubcategoriesScreen = createSelector(
  [
    selectShopCategories,
    (state: RootState, query: SubcategoriesQuery) =>
      selectShopCategoryById(state, query.initialCategoryId),
    (_: RootState, query: SubcategoriesQuery) => query.withViewAll ?? true,
  ],
  (categories, parent, withViewAll) => {
    if (!parent) return [];
    const children = getSubcategoriesByParentId(categories, parent.id);
    return withViewAll && children.length > 0
      ? [createViewAllCategory(parent), ...children]
      : children;
  },
);

/** Results are kept per category, so the two screens never evict each other's. */
export const selectShopSubCategoriesForPlpScreen = selectShopSubCategoriesForSubcategoriesScreen;
