/*
 * Keeps the state of the open product lists, each under the key that its actions carry in their
 * meta. initProductCategoryStore has to open a list first. Page actions then fill its products and
 * facets, while filter actions edit selectedFilterOptions, which applySelectedFilters cleans and
 * stores as the applied choice too. resetProductsState removes the list, so a response that
 * arrives late finds nothing to change. The cases write to Immer drafts, which leaves the previous
 * state intact.
 */
import { createReducer, current, type ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import type { MetaAction, MetaActionCreator } from '@framework/core/store/actions';
import {
  cleanSelectedFilters,
  type FilterSelection,
} from '@framework/features/catalogue/model/filters';
import type { SearchFacet } from '@framework/services/api/catalogue.types';

import * as actions from './actions';
import { findVariation } from './card';
import { listIdOf } from './listId';
import type { CategoryProducts } from './types';

type ProductsState = Partial<Record<string, CategoryProducts>>;
type Builder = ActionReducerMapBuilder<ProductsState>;

/**
 * Lists can all start from this one object, because Immer copies what a case changes instead of
 * writing to it.
 */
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
  wholeSearchFacets: [],
  appliedL1Categories: [],
  style: null,
};

/** Adds cases that change the list which their action names. If that list has closed, they do nothing. */
const listCases =
  (builder: Builder) =>
  <Payload>(
    creator: MetaActionCreator<Payload>,
    change: (list: CategoryProducts, payload: Payload) => void,
  ) =>
    void builder.addCase<string, MetaAction<Payload>>(creator.type, (state, { payload, meta }) => {
      const list = state[listIdOf(meta)];
      if (list) change(list, payload);
    });

/** False without hits. The list then keeps its last filters, so that the shopper can undo her choice. */
const offersChoice = (facets: SearchFacet[]) => facets.some(({ options }) => options?.length);

function addPageCases(builder: Builder) {
  const on = listCases(builder);

  on(actions.setProductsPagingOptions, (list, { pagingOptions }) => {
    list.pagingOptions = pagingOptions;
  });
  on(actions.fetchProductsSuccess, (list, { productData, ...page }) => {
    list.products = productData.items;
    list.isLoaded = true;
    list.productCodes = page.productCodes;
    list.filteredProductsCount = productData.totalResults;
    if (offersChoice(productData.facets)) list.facets = productData.facets;
    // The page's filters are used only while the list has none; after that,
    // fetchProductsFiltersSuccess replaces them.
    if (list.filters.length === 0) list.filters = page.filters;
    const isWhole = page.categoryId === SEARCH_CATEGORY_ID;
    // Only a result for the whole search, or for a search that starts in a preselected category,
    // sets these facets. Narrowing the search to a department afterwards keeps the full set of
    // departments.
    if (isWhole || page.isSearchWithPreselectedCategoryId)
      list.wholeSearchFacets = productData.facets;
    // The ids arrive as one string: 'a,b' becomes two applied categories.
    if (page.isSearchWithPreselectedCategoryId)
      list.appliedL1Categories = page.categoryId.split(',');
  });
  on(actions.fetchMoreProductsSuccess, (list, { productData: { items, totalResults } }) => {
    // A result that has grown pushes products that are listed already onto the next page.
    const hasGrown = totalResults > (list.filteredProductsCount ?? 0);
    // Without growth the set stays empty and each item is appended. If 20 products of 40 are
    // listed and a new one joins in front, the total is 41 and the 20th product comes back as the
    // first of the next page, where its id filters it out.
    const listed = new Set(hasGrown ? list.products.map(({ id }) => id) : []);
    list.products.push(...items.filter(({ id }) => !listed.has(id)));
    // The count only moves up here: a smaller total leaves it as it was.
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
      // The list may have changed while the details were loading, so the card is replaced only if
      // this index still holds the same product.
      if (list.products[index]?.id === updatedProduct.id) list.products[index] = updatedProduct;
    },
  );
  on(actions.setPlpProductCurrentVariation, (list, { productIndex, variationCode }) => {
    const card = list.products[productIndex];
    if (!card) return;
    // The variation's fields overwrite the card's, and the others stay. If no variation has the
    // code, Object.assign skips the undefined source and only currentProductCode changes.
    Object.assign(card, findVariation(card, variationCode), { currentProductCode: variationCode });
  });
}

function removeOption(selection: FilterSelection, { filterId, optionId }: actions.OfOption) {
  // -1 stands for a missing filter or option. Without the check, splice(-1, 1) would remove the
  // last option instead.
  const index = selection[filterId]?.indexOf(optionId) ?? -1;
  if (index >= 0) selection[filterId]?.splice(index, 1);
}

function addFilterCases(builder: Builder) {
  const on = listCases(builder);

  on(actions.fetchProductsFiltersSuccess, (list, { filters, facets }) => {
    // A result without options is ignored while the list still has some. Filters and facets are
    // skipped together, so they keep matching each other.
    if (!offersChoice(facets) && offersChoice(list.facets)) return;
    list.filters = filters;
    list.facets = facets;
  });
  on(actions.fetchProductsFiltersMetaSuccess, (list, { metaInfo: { productsCount } }) => {
    // A count that is not a finite number is stored as null, which fetchMoreProductsSuccess treats
    // as 0.
    list.filteredProductsCount = Number.isFinite(productsCount) ? productsCount : null;
  });
  on(actions.initSelectedFilters, (list) => {
    // Both fields now refer to the same options. A later action edits the selection through its
    // own draft, so the applied choice stays as it was until the selection is applied.
    list.selectedFilterOptions = list.appliedFilterOptions;
  });
  on(actions.resetSelectedFilters, (list) => {
    list.selectedFilterOptions = {};
  });
  on(
    actions.selectProductsFilterOption,
    ({ selectedFilterOptions: choice }, { filterId, optionId }) => {
      // Builds a new array, which also covers a filter that has no choice yet.
      choice[filterId] = [...(choice[filterId] ?? []), optionId];
    },
  );
  on(actions.selectProductsFilterOptionSingle, (list, { filterId, optionId }) => {
    list.selectedFilterOptions[filterId] = [optionId];
  });
  on(actions.selectAllProductsFilterOptions, (list, { filterId }) => {
    // A filter that the list does not know ends up with an empty choice.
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
    // Merges filter by filter: one named in the action has its options replaced, the others keep
    // theirs.
    Object.assign(list.appliedFilterOptions, filters);
  });
  on(actions.applySelectedFilters, (list) => {
    // current() takes a plain snapshot, so cleanSelectedFilters gets ordinary objects instead of
    // drafts.
    const { selectedFilterOptions, facets, filters } = current(list);
    const cleaned = cleanSelectedFilters({
      selectedFilters: selectedFilterOptions,
      allFacets: facets,
      allFilters: filters,
    });
    // The selection is replaced as well, so that options dropped by the cleaning do not linger in
    // it.
    list.appliedFilterOptions = cleaned;
    list.selectedFilterOptions = cleaned;
  });
  on(actions.addL1CategoryFilter, (list, { l1CategoryId }) => {
    // The Set keeps an id from being listed twice: adding Women to [Women, Men] leaves the two as
    // they are.
    list.appliedL1Categories = [...new Set([...list.appliedL1Categories, l1CategoryId])];
  });
  on(actions.removeL1CategoryFilter, (list, { l1CategoryId }) => {
    list.appliedL1Categories = list.appliedL1Categories.filter((id) => id !== l1CategoryId);
  });
  on(actions.setProductStyle, (list, { style }) => {
    list.style = style;
  });
  on(actions.setProductStyleGuideState, (list, { isStyleGuideExpanded }) => {
    list.isStyleGuideExpanded = isStyleGuideExpanded;
  });
}

/** One entry per open list. */
export const products = createReducer<ProductsState>({}, (builder) => {
  builder
    .addCase(actions.initProductCategoryStore.type, (state, { meta }: MetaAction<void>) => {
      // A list that is already open keeps its state when it is initialised again.
      state[listIdOf(meta)] ??= initialStateForCategoryProducts;
    })
    .addCase(actions.resetProductsState.type, (state, { meta }: MetaAction<void>) => {
      delete state[listIdOf(meta)];
    });
  addPageCases(builder);
  addFilterCases(builder);
});
