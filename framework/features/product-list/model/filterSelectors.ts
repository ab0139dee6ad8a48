import { createSelector } from '@reduxjs/toolkit';

import {
  selectCategorySearchFacet,
  selectFacetsToExclude,
  selectFeatureToggles,
} from '@framework/core/app/selectors';
import { L1_CATEGORY_LEVEL, SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { RATING_FILTER_NAME } from '@framework/core/constants/filters';
import type { RootState } from '@framework/core/registry';
import { selectLanguage } from '@framework/core/user/selectors';
import {
  prepareCategoryFacets,
  prepareFiltersToRequest,
  SORT_BY_ID,
} from '@framework/features/catalogue/model/filters';
import { selectShopSubCategoriesForSubcategoriesScreen } from '@framework/features/catalogue/model/selectors';
import type { SearchType } from '@framework/services/api/catalogue.types';

import { compareTitlesOf, createFilterAndOptionId } from './filters';
import { selectProductDefaultSortOption } from './searchSettings';
import {
  selectAppliedL1Categories,
  selectProductCategoryData,
  selectProductStyle,
} from './selectors';
import type { FilterAndCategoryOption, FilterRow, OfList, ProductFilter } from './types';

const selectCategoryFilters = (state: RootState, { categoryId }: OfList) =>
  selectProductCategoryData(state, categoryId).filters;

const selectCategoryFacets = (categoryId: string) => (state: RootState) =>
  selectProductCategoryData(state, categoryId).facets;

export const selectFilteredProductsCount = (categoryId: string) => (state: RootState) =>
  selectProductCategoryData(state, categoryId).filteredProductsCount;

export const selectCategoryAppliedFiltersOptions = (state: RootState, { categoryId }: OfList) =>
  selectProductCategoryData(state, categoryId).appliedFilterOptions;

export const selectCategorySelectedFilterOptions = (state: RootState, { categoryId }: OfList) =>
  selectProductCategoryData(state, categoryId).selectedFilterOptions;

const NO_OPTIONS: string[] = [];

export const selectCategoryProductsSelectedFilterOptions =
  (categoryId: string, filterId: string) => (state: RootState) =>
    selectCategorySelectedFilterOptions(state, { categoryId })[filterId] ?? NO_OPTIONS;

export const selectCategoryAppliedFiltersOptionsForRequest = createSelector(
  [selectCategoryAppliedFiltersOptions, selectProductStyle, selectLanguage],
  prepareFiltersToRequest,
);

export const selectCategorySelectedFiltersOptionsForRequest = createSelector(
  [selectCategorySelectedFilterOptions, selectProductStyle, selectLanguage],
  prepareFiltersToRequest,
);

export const selectCategoryAppliedSortOptionForRequest =
  (searchType: SearchType) => (state: RootState, list: OfList) =>
    selectCategoryAppliedFiltersOptions(state, list)[SORT_BY_ID]?.[0] ||
    selectProductDefaultSortOption(searchType)(state);

const titleOf = (filter: ProductFilter | undefined, optionId: string) =>
  filter?.options.find(({ id }) => id === optionId)?.title ?? '';

export const selectCategoryProductsFilters = createSelector(
  [
    (state: RootState, categoryId: string) => selectCategoryFilters(state, { categoryId }),
    (state: RootState, categoryId: string) =>
      selectCategorySelectedFilterOptions(state, { categoryId }),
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

const selectSearchL1CategoryFacets = createSelector(
  [
    selectCategoryFacets(SEARCH_CATEGORY_ID),
    selectCategorySearchFacet,
    selectLanguage,
    selectFacetsToExclude,
  ],
  (facets, id, language, facetsToExclude) =>
    prepareCategoryFacets({ facets, id, language, facetsToExclude }),
);

interface BarQuery extends OfList {
  /** The category whose children are offered; "" for search results. */
  initialCategoryId: string;
}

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
      level,
      analyticsMetadata,
      selected: id === categoryId,
      type: 'categoryOption',
    })),
);

const selectDepartmentChips = createSelector(
  [selectSearchL1CategoryFacets, selectAppliedL1Categories],
  (facets, applied) =>
    facets.map(({ value }): FilterAndCategoryOption => ({
      id: value,
      title: value,
      type: 'categoryOption',
      // A lone department is no choice: its chip only names it.
      ...(facets.length === 1
        ? { selected: true, level: 0 }
        : { selected: applied.includes(value), level: L1_CATEGORY_LEVEL }),
    })),
);

export const selectCategoryProductsAppliedFiltersAndCategoryOptions = createSelector(
  [
    (state: RootState, query: BarQuery) => selectOptionChips(state, query),
    (state: RootState, query: BarQuery, onlyFilterOptions: boolean) => {
      if (onlyFilterOptions) return undefined;
      return query.initialCategoryId
        ? selectSubcategoryChips(state, query)
        : selectDepartmentChips(state);
    },
  ],
  (options, categories) => [...options, ...[...(categories ?? [])].reverse()],
);
