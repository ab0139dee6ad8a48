/*
 * Reads a list's filters and choices from the store and shapes them for requests, for the filter
 * screens and for a bar of chips. A list holds two choices: the selected options, still being
 * edited, and the applied ones; a request can be built from either. The chips join the applied
 * options with category chips, which come from the shop's subcategories or, for a search, from its
 * departments. The choices hold only ids, so titles are looked up in the list's filters when they
 * are read.
 */
import {
  selectCategorySearchFacet,
  selectFacetsToExclude,
  selectFeatureToggles,
} from '@framework/core/app/selectors';
import { CATEGORY_ID_DELIMITER, L1_CATEGORY_LEVEL } from '@framework/core/constants/catalogue';
import { RATING_FILTER_NAME } from '@framework/core/constants/filters';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectLanguage } from '@framework/core/user/selectors';
import {
  prepareCategoryFacets,
  prepareFiltersToRequest,
  SORT_BY_ID,
} from '@framework/features/catalogue/model/filters';
import { selectProductDefaultSortOption } from '@framework/features/catalogue/model/searchSettings';
import { selectShopSubCategoriesForSubcategoriesScreen } from '@framework/features/catalogue/model/selectors';
import type { SearchType } from '@framework/services/api/catalogue.types';

import { compareTitlesOf, createFilterAndOptionId } from './filters';
import {
  selectAppliedL1Categories,
  selectProductCategoryData,
  selectProductStyle,
} from './selectors';
import type { FilterAndCategoryOption, FilterRow, OfList, ProductFilter } from './types';

const selectCategoryFilters = (state: RootState, { listId }: OfList) =>
  selectProductCategoryData(state, listId).filters;

export const selectFilteredProductsCount = (listId: string) => (state: RootState) =>
  selectProductCategoryData(state, listId).filteredProductsCount;

export const selectCategoryAppliedFiltersOptions = (state: RootState, { listId }: OfList) =>
  selectProductCategoryData(state, listId).appliedFilterOptions;

export const selectCategorySelectedFilterOptions = (state: RootState, { listId }: OfList) =>
  selectProductCategoryData(state, listId).selectedFilterOptions;

/**
 * One shared array stands for an empty choice. A new [] at each call would differ by reference and
 * look like a change to whoever compares results.
 */
const NO_OPTIONS: string[] = [];

export const selectCategoryProductsSelectedFilterOptions =
  (listId: string, filterId: string) => (state: RootState) =>
    selectCategorySelectedFilterOptions(state, { listId })[filterId] ?? NO_OPTIONS;

export const selectCategoryAppliedFiltersOptionsForRequest = createSelector(
  [selectCategoryAppliedFiltersOptions, selectProductStyle, selectLanguage],
  prepareFiltersToRequest,
);

/**
 * Works on the choice that is still being edited, so a request can be made for it before it is
 * applied.
 */
export const selectCategorySelectedFiltersOptionsForRequest = createSelector(
  [selectCategorySelectedFilterOptions, selectProductStyle, selectLanguage],
  prepareFiltersToRequest,
);

/**
 * The sort is stored like a filter, as a list of option ids under SORT_BY_ID, of which the first
 * counts. An empty id falls back to the default of the search type, just as a missing one does.
 */
export const selectCategoryAppliedSortOptionForRequest =
  (searchType: SearchType) => (state: RootState, list: OfList) =>
    selectCategoryAppliedFiltersOptions(state, list)[SORT_BY_ID]?.[0] ||
    selectProductDefaultSortOption(searchType)(state);

/**
 * An empty string means that the filter is missing or does not offer the option.
 */
const titleOf = (filter: ProductFilter | undefined, optionId: string) =>
  filter?.options.find(({ id }) => id === optionId)?.title ?? '';

/**
 * Adds the titles of the selected options to each filter. An id without a title is dropped, as
 * flatMap turns it into nothing: with only red on offer, the choice [red, gone] gives one title.
 * flatMap also makes the new array that sort reorders, so the choice in the state keeps its order.
 * Rating filters are left out unless the toggle for reviews is on, also while there are no
 * toggles.
 */
export const selectCategoryProductsFilters = createSelector(
  [
    (state: RootState, listId: string) => selectCategoryFilters(state, { listId }),
    (state: RootState, listId: string) => selectCategorySelectedFilterOptions(state, { listId }),
    (state: RootState) => selectFeatureToggles(state)?.isFeatureProductReviewEnabled,
  ],
  (filters, choice, hasReviews): FilterRow[] =>
    filters
      .filter(({ id }) => hasReviews || !id.includes(RATING_FILTER_NAME))
      .map((filter) => ({
        ...filter,
        selectedOptionsTitles: (choice[filter.id] ?? [])
          .flatMap((optionId) => titleOf(filter, optionId) || [])
          .sort(compareTitlesOf(filter.id)),
      })),
);

/**
 * Departments come from the facets of the whole search, which the reducer stores apart from those
 * of the current result. Choosing one department therefore leaves the others on offer.
 */
const selectSearchL1CategoryFacets = createSelector(
  [
    (state: RootState, listId: string) =>
      selectProductCategoryData(state, listId).wholeSearchFacets,
    selectCategorySearchFacet,
    selectLanguage,
    selectFacetsToExclude,
  ],
  (facets, id, language, facetsToExclude) =>
    prepareCategoryFacets({ facets, id, language, facetsToExclude }),
);

interface BarQuery extends OfList {
  /**
   * The chip with this id is shown as selected.
   */
  categoryId: string;
  /** The category whose children are offered; "" for search results. */
  initialCategoryId: string;
}

/**
 * Each applied option becomes a chip, a chosen sort included. Its id joins the ids of filter and
 * option, so equal options of two filters stay apart: red of attr_color becomes attr_color::red.
 */
const selectOptionChips = createSelector(
  [selectCategoryAppliedFiltersOptions, selectCategoryFilters],
  (choice, filters) =>
    Object.entries(choice).flatMap(([filterId, optionIds]) =>
      optionIds.map((optionId): FilterAndCategoryOption => ({
        id: createFilterAndOptionId(filterId, optionId),
        title: titleOf(
          filters.find(({ id }) => id === filterId),
          optionId,
        ),
        selected: true,
        type: 'filterOption',
      })),
    ),
);

const selectSubcategoryChips = createSelector(
  [
    (state: RootState, query: BarQuery) =>
      selectShopSubCategoriesForSubcategoriesScreen(state, query),
    (_: RootState, { categoryId }: BarQuery) => categoryId,
  ],
  (categories, categoryId) =>
    categories.map(({ id, title, level, analyticsMetadata }): FilterAndCategoryOption => ({
      id,
      title,
      // A selected chip of level 1 can be removed, which only makes sense for the departments of a search.
      level: id === categoryId ? 0 : level,
      analyticsMetadata,
      selected: id === categoryId,
      type: 'categoryOption',
    })),
);

/**
 * With the departments Women and Men and only Women applied, both chips have L1_CATEGORY_LEVEL and
 * Women is selected. An applied id that matches no department gets a chip of its own, titled with
 * the last segment of the id.
 */
const selectDepartmentChips = createSelector(
  [selectSearchL1CategoryFacets, selectAppliedL1Categories],
  (facets, applied) => [
    ...facets.map(({ value }): FilterAndCategoryOption => ({
      id: value,
      title: value,
      type: 'categoryOption',
      // A lone department is no choice: its chip only names it.
      ...(facets.length === 1
        ? { selected: true, level: 0 }
        : { selected: applied.includes(value), level: L1_CATEGORY_LEVEL }),
    })),
    // A suggestion can narrow the search to a deeper category than the departments.
    ...applied
      .filter((id) => !facets.some(({ value }) => value === id))
      .map((id): FilterAndCategoryOption => ({
        id,
        title: id.split(CATEGORY_ID_DELIMITER).at(-1) ?? id,
        type: 'categoryOption',
        selected: true,
        level: L1_CATEGORY_LEVEL,
      })),
  ],
);

/**
 * Filter chips come first, then the category chips in reverse: option X with categories [A, B]
 * gives [X, B, A]. The categories are copied before reverse(), which works in place and would
 * otherwise turn round the very array that the category selector returned.
 */
export const selectCategoryProductsAppliedFiltersAndCategoryOptions = createSelector(
  [
    (state: RootState, query: BarQuery) => selectOptionChips(state, query),
    (state: RootState, query: BarQuery, onlyFilterOptions: boolean) => {
      // Undefined is the same value at each call and so counts as an unchanged input, which a new
      // [] would not.
      if (onlyFilterOptions) return undefined;
      return query.initialCategoryId
        ? selectSubcategoryChips(state, query)
        : selectDepartmentChips(state, query.listId);
    },
  ],
  (options, categories) => [...options, ...[...(categories ?? [])].reverse()],
);
