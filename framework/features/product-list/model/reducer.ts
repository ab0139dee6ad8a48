import { createReducer, current, type ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import {
  cleanSelectedFilters,
  type FilterSelection,
} from '@framework/features/catalogue/model/filters';

import * as actions from './actions';
import { findVariation } from './card';
import type { CategoryProducts, OfList } from './types';

type ProductsState = Partial<Record<string, CategoryProducts>>;
type Builder = ActionReducerMapBuilder<ProductsState>;

export const initialStateForCategoryProducts: CategoryProducts = {
  products: [],
  isLoaded: false,
  recommendations: null,
  pagingOptions: { page: 0, pagesCount: 0, itemsCount: 0, queryId: '' },
  filters: [],
  facets: [],
  selectedFilterOptions: {},
  appliedFilterOptions: {},
  filteredProductsCount: 0,
  appliedL1Categories: [],
  style: null,
};

/** Adds cases that change the list their action names. A list that has closed is left closed. */
const listCases =
  (builder: Builder) =>
  <Payload extends OfList>(
    creator: { type: string; (payload: Payload): { type: string; payload: Payload } },
    change: (list: CategoryProducts, payload: Payload, state: ProductsState) => void,
  ) =>
    void builder.addCase<string, ReturnType<typeof creator>>(creator.type, (state, { payload }) => {
      const list = state[payload.categoryId];
      if (list) change(list, payload, state);
    });

function addPageCases(builder: Builder) {
  const on = listCases(builder);

  on(actions.setProductsPagingOptions, (list, { pagingOptions }) => {
    list.pagingOptions = pagingOptions;
  });
  on(actions.fetchProductsSuccess, (list, { productData, ...page }, state) => {
    list.products = productData.items;
    list.isLoaded = true;
    list.productCodes = page.productCodes;
    list.filteredProductsCount = productData.totalResults;
    list.facets = productData.facets;
    if (list.filters.length === 0) list.filters = page.filters;
    if (!page.isSearchWithPreselectedCategoryId) return;
    list.appliedL1Categories = page.categoryId.split(',');
    state[SEARCH_CATEGORY_ID] = current(list);
  });
  on(actions.fetchMoreProductsSuccess, (list, { productData: { items, totalResults } }) => {
    // A result that has grown pushes products that are listed already onto the next page.
    const hasGrown = totalResults > (list.filteredProductsCount ?? 0);
    const listed = new Set(hasGrown ? list.products.map(({ id }) => id) : []);
    list.products.push(...items.filter(({ id }) => !listed.has(id)));
    if (hasGrown) list.filteredProductsCount = totalResults;
  });
  on(actions.fetchProductsRecommendationsSuccess, (list, { recommendations }) => {
    list.recommendations = recommendations;
  });
  on(actions.fetchPlpProductsDetailsSuccess, (list, { productData }) => {
    list.products = productData;
  });
  on(
    actions.fetchPlpProductVariationDetailsSuccess,
    (list, { productItemIndex: index, updatedProduct }) => {
      if (list.products[index]?.id === updatedProduct.id) list.products[index] = updatedProduct;
    },
  );
  on(actions.setPlpProductCurrentVariation, (list, { productIndex, variationCode }) => {
    const card = list.products[productIndex];
    if (!card) return;
    Object.assign(card, findVariation(card, variationCode), { currentProductCode: variationCode });
  });
}

function removeOption(selection: FilterSelection, { filterId, optionId }: actions.OfOption) {
  const index = selection[filterId]?.indexOf(optionId) ?? -1;
  if (index >= 0) selection[filterId]?.splice(index, 1);
}

function addFilterCases(builder: Builder) {
  const on = listCases(builder);

  on(actions.fetchProductsFiltersSuccess, (list, { filters, facets }) => {
    list.filters = filters;
    list.facets = facets;
  });
  on(actions.fetchProductsFiltersMetaSuccess, (list, { metaInfo: { productsCount } }) => {
    list.filteredProductsCount = Number.isFinite(productsCount) ? productsCount : null;
  });
  on(actions.initSelectedFilters, (list) => {
    list.selectedFilterOptions = list.appliedFilterOptions;
  });
  on(actions.resetSelectedFilters, (list) => {
    list.selectedFilterOptions = {};
  });
  on(
    actions.selectProductsFilterOption,
    ({ selectedFilterOptions: choice }, { filterId, optionId }) => {
      choice[filterId] = [...(choice[filterId] ?? []), optionId];
    },
  );
  on(actions.selectProductsFilterOptionSingle, (list, { filterId, optionId }) => {
    list.selectedFilterOptions[filterId] = [optionId];
  });
  on(actions.selectAllProductsFilterOptions, (list, { filterId }) => {
    const options = list.filters.find(({ id }) => id === filterId)?.options ?? [];
    list.selectedFilterOptions[filterId] = options.map(({ id }) => id);
  });
  on(actions.unselectAllProductsFilterOptions, (list, { filterId }) => {
    list.selectedFilterOptions[filterId] = [];
  });
  on(actions.unselectProductsFilterOption, (list, option) =>
    removeOption(list.selectedFilterOptions, option),
  );
  on(actions.unselectAppliedProductsFilterOption, (list, option) =>
    removeOption(list.appliedFilterOptions, option),
  );
  on(actions.preselectAppliedProductsFilterOption, (list, { filters }) => {
    Object.assign(list.appliedFilterOptions, filters);
  });
  on(actions.applySelectedFilters, (list) => {
    const { selectedFilterOptions, facets, filters } = current(list);
    const cleaned = cleanSelectedFilters({
      selectedFilters: selectedFilterOptions,
      allFacets: facets,
      allFilters: filters,
    });
    list.appliedFilterOptions = cleaned;
    list.selectedFilterOptions = cleaned;
  });
  on(actions.setProductStyle, (list, { style }) => {
    list.style = style;
  });
  on(actions.setProductStyleGuideState, (list, { isStyleGuideExpanded }) => {
    list.isStyleGuideExpanded = isStyleGuideExpanded;
  });
}

function narrowSearch(state: ProductsState, change: (categories: string[]) => string[]) {
  const search = state[SEARCH_CATEGORY_ID];
  if (search) search.appliedL1Categories = change(search.appliedL1Categories);
}

/** One entry per open list, under its category id. */
export const products = createReducer<ProductsState>({}, (builder) => {
  builder
    .addCase(actions.initProductCategoryStore, (state, { payload }) => {
      state[payload.categoryId] ??= initialStateForCategoryProducts;
    })
    .addCase(actions.resetProductsState, (state, { payload }) => {
      delete state[payload.categoryId];
    })
    .addCase(actions.addL1CategoryFilter, (state, { payload }) =>
      narrowSearch(state, (ids) => [...new Set([...ids, payload.l1CategoryId])]),
    )
    .addCase(actions.removeL1CategoryFilter, (state, { payload }) =>
      narrowSearch(state, (ids) => ids.filter((id) => id !== payload.l1CategoryId)),
    )
    .addCase(actions.resetL1CategoryFilters, (state) => narrowSearch(state, () => []));
  addPageCases(builder);
  addFilterCases(builder);
});
