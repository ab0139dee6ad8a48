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

/** Where the category at `index` stands in the new list: first, if it is gone. */
const findPlace = (known: ShopCategory[], categories: ShopCategory[], index: number) =>
  Math.max(
    categories.findIndex(({ numericId }) => numericId === known[index]?.numericId),
    0,
  );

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
        const { selectedRootCategoryIndex: root, selectedL2CategoryIndex: section } = known;
        const knownRoots = getRootCategories(known.categories);
        const roots = getRootCategories(categories);
        state.selectedRootCategoryIndex = findPlace(knownRoots, roots, root);
        state.selectedL2CategoryIndex = findPlace(
          getCategoriesByParentIndex(known.categories, knownRoots, root),
          getCategoriesByParentIndex(categories, roots, state.selectedRootCategoryIndex),
          section,
        );
      },
    ),
);
