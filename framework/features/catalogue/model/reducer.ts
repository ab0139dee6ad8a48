import { createReducer, current, isAnyOf } from '@reduxjs/toolkit';

import * as actions from './actions';
import {
  getCategoriesByParentIndex,
  getRootCategories,
  keepFetchedChildren,
  type ShopCategory,
} from './categories';

interface ShopCategoriesState {
  categories: ShopCategory[];
  /** Shared by the categories screen and the home page's tabs. */
  selectedRootCategoryIndex: number;
  selectedL2CategoryIndex: number;
  isLoaded: boolean;
}

const initialState: ShopCategoriesState = {
  categories: [],
  selectedRootCategoryIndex: 0,
  selectedL2CategoryIndex: 0,
  isLoaded: false,
};

export const shopCategories = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.fetchShopSubCategoriesSuccess, (state, { payload }) => {
      const parent = state.categories.find((each) => each.idForRequest === payload.categoryId);
      // The tree may have been replaced, or filled by another caller, while these were loading.
      if (!parent || parent.childCategoryIds.length > 0) return;
      if (payload.categories.length === 0) return;
      parent.childCategoryIds = payload.categories.map(({ id }) => id);
      state.categories.push(...payload.categories);
    })
    .addCase(actions.changeSelectedRootCategoryIndex, (state, { payload }) => {
      // The home page's tabs choose a department too, and its sections are others.
      if (payload !== state.selectedRootCategoryIndex) state.selectedL2CategoryIndex = 0;
      state.selectedRootCategoryIndex = payload;
    })
    .addCase(actions.changeSelectedL2CategoryIndex, (state, { payload }) => {
      state.selectedL2CategoryIndex = payload;
    })
    .addMatcher(
      isAnyOf(
        actions.fetchShopCategoriesSuccess,
        actions.refreshShopCategoriesSuccess,
        actions.setShopCategories,
      ),
      (state, { payload }) => {
        const known = current(state);
        const categories = keepFetchedChildren(payload, known.categories);
        state.categories = categories;
        state.isLoaded = true;

        // The department or the section that she is in may have moved or closed.
        const roots = getRootCategories(categories);
        const selected = getRootCategories(known.categories)[known.selectedRootCategoryIndex];
        const place = selected
          ? roots.findIndex(({ numericId }) => numericId === selected.numericId)
          : known.selectedRootCategoryIndex;
        const root = roots[place] ? place : 0;
        const sections = getCategoriesByParentIndex(categories, roots, root);
        if (root !== known.selectedRootCategoryIndex || !sections[known.selectedL2CategoryIndex])
          state.selectedL2CategoryIndex = 0;
        state.selectedRootCategoryIndex = root;
      },
    ),
);
