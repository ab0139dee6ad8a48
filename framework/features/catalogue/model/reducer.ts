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

/** The section that the shopper is in, or the department if it has no sections. */
function placeOf(state: ShopCategoriesState) {
  const roots = getRootCategories(state.categories);
  const root = state.selectedRootCategoryIndex;
  const sections = getCategoriesByParentIndex(state.categories, roots, root);
  return (sections[state.selectedL2CategoryIndex] ?? roots[root])?.numericId;
}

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
      // Each department counts its own sections, so the old position means nothing in another one.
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
        const tree = { ...known, categories, isLoaded: true };
        const isWhereSheWas = placeOf(tree) === placeOf(known);
        return isWhereSheWas
          ? tree
          : { ...tree, selectedRootCategoryIndex: 0, selectedL2CategoryIndex: 0 };
      },
    ),
);
