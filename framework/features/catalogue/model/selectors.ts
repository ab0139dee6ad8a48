/*
 * Derives what the category screens show from a flat list of categories and two selected indexes.
 * The path goes down level by level: the root categories, the sections of the selected root, then
 * the children of the selected section, each parent being found by its position in the level
 * above. A feature toggle and the configuration of single categories then decide which level
 * becomes the rows of the menu and whether it is hidden.
 */
import { selectCategoriesConfig, selectFeatureToggles } from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';

import {
  createViewAllCategory,
  getCategoriesByParentIndex,
  getRootCategories,
  getSubcategoriesByParentId,
  type ShopCategory,
} from './categories';

export const selectShopCategories = (state: RootState) => state.shopCategories.categories;
export const selectIsShopCategoriesLoaded = (state: RootState) => state.shopCategories.isLoaded;
export const selectSelectedRootCategoryIndex = (state: RootState) =>
  state.shopCategories.selectedRootCategoryIndex;
export const selectSelectedL2CategoryIndex = (state: RootState) =>
  state.shopCategories.selectedL2CategoryIndex;

/**
 * The levels below take this result as their list of parents, so the root index refers to
 * positions in it.
 */
export const selectRootShopCategories = createSelector(selectShopCategories, getRootCategories);

export const selectShopCategoryById = (state: RootState, id: string | undefined) =>
  selectShopCategories(state).find((category) => category.id === id);

/** An id that is no category's, such as that of the search results, passes through. */
export const selectShopCategoryRequestId = (state: RootState, id: string) =>
  selectShopCategoryById(state, id)?.idForRequest ?? id;

/**
 * The order of the inputs is that of the function's parameters: all categories, the possible
 * parents, and the index of the chosen parent.
 */
export const selectL1Subcategories = createSelector(
  [selectShopCategories, selectRootShopCategories, selectSelectedRootCategoryIndex],
  getCategoriesByParentIndex,
);

/**
 * The index counts within the sections of the selected root, so it has a meaning only together
 * with that root.
 */
export const selectL2Subcategories = createSelector(
  [selectShopCategories, selectL1Subcategories, selectSelectedL2CategoryIndex],
  getCategoriesByParentIndex,
);

/**
 * Undefined when the index points past the roots, as it does while no categories are loaded.
 */
export const selectSelectedRootCategory = (state: RootState) =>
  selectRootShopCategories(state)[selectSelectedRootCategoryIndex(state)];

export const selectSelectedL2Category = (state: RootState) =>
  selectL1Subcategories(state)[selectSelectedL2CategoryIndex(state)];

interface SubcategoriesQuery {
  initialCategoryId?: string;
  /**
   * Counts as true when left out.
   */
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
    // A missing or unknown id gives no rows, not an error.
    if (!parent) return [];
    const children = getSubcategoriesByParentId(categories, parent.id);
    // The extra row goes first, and only in front of real children: a category without any gives
    // an empty list instead of a lone "view all".
    return withViewAll && children.length > 0
      ? [createViewAllCategory(parent), ...children]
      : children;
  },
);

/**
 * Missing toggles, or any value other than true, mean no tabs.
 */
export const selectHasL2Tabs = (state: RootState) =>
  selectFeatureToggles(state)?.isFeatureL2CategoriesCarouselEnabled === true;

/**
 * The configuration is keyed by `numericId`, not by the `id` that the lookup above uses. Without a
 * category the result is undefined.
 */
export const selectCategoryConfig = (state: RootState, category: ShopCategory | undefined) =>
  category && selectCategoriesConfig(state)?.[category.numericId];

/**
 * One shared array, so that a hidden menu gives the same reference at each call and does not look
 * like a change.
 */
const NO_CATEGORIES: ShopCategory[] = [];

export const selectDepartmentSections = (state: RootState) =>
  selectCategoryConfig(state, selectSelectedRootCategory(state))?.hideMenu
    ? NO_CATEGORIES
    : selectL1Subcategories(state);

/** The rows of the categories screen: a level deeper when the sections are shown as tabs. */
export function selectDepartmentMenu(state: RootState) {
  const sections = selectDepartmentSections(state);
  // With tabs on, the sections become the tabs, and the rows are the children of the selected one.
  // With tabs off, or with no sections to turn into tabs, the rows are the sections.
  if (!selectHasL2Tabs(state) || sections.length === 0) return sections;
  return selectCategoryConfig(state, selectSelectedL2Category(state))?.hideMenu
    ? NO_CATEGORIES
    : selectL2Subcategories(state);
}

/** The selected department or section as a row of its own, for one that has neither categories nor a page. */
export function selectDepartmentItself(state: RootState): ShopCategory | undefined {
  // Uses the same condition as `selectDepartmentMenu`, so that the row and the menu it stands in
  // for belong to the same level.
  const hasSections = selectHasL2Tabs(state) && selectDepartmentSections(state).length > 0;
  const shown = hasSections ? selectSelectedL2Category(state) : selectSelectedRootCategory(state);
  // A category whose menu is hidden must not reappear as a row.
  return selectCategoryConfig(state, shown)?.hideMenu ? undefined : shown;
}
