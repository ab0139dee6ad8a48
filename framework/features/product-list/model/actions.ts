/*
 * Declares the actions through which screens, workflows and the store deal with a product list.
 * Requests come in threes, for the start, the success and the failure, and the type arguments give
 * the payloads of the first two. The remaining actions change the paging, the filter selection,
 * the categories or the style of a list at once, without a request. Both kinds leave the list they
 * concern out of their payload, since it travels in `meta`.
 */
import { metaAction, requestActions } from '@framework/core/store/actions';
import type { FilterSelection } from '@framework/features/catalogue/model/filters';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { ProductReference, SearchFacet } from '@framework/services/api/catalogue.types';

import type {
  CategoryProducts,
  ListScope,
  PagingOptions,
  PersonalisedSet,
  ProductFilter,
  ProductsPage,
  StyleOption,
} from './types';

// Screens take the list actions bound to their own list, from `useListActions`, and workflows answer
// with the `meta` of the request.

interface OfFilter {
  filterId: string;
}
/**
 * Names one option within its filter. Both ids are needed, as an option is looked up under its
 * filter.
 */
export interface OfOption extends OfFilter {
  optionId: string;
}

/**
 * Extends the scope with extras for a first load. All are optional, so a plain scope, as the
 * removal of a filter chip dispatches, is a valid request.
 */
export interface FirstPageRequest extends ListScope {
  searchDyProductsData?: PersonalisedSet;
  shouldLoadCategories?: boolean;
  isSearchWithPreselectedCategoryId?: boolean;
}

/**
 * Products and filters arrive together, so a list and its filter bar can be filled from one
 * answer.
 */
export interface FirstPage {
  categoryId: string;
  productData: ProductsPage;
  filters: ProductFilter[];
  productCodes?: string[];
  isSearchWithPreselectedCategoryId?: boolean;
}

/**
 * Asks for the details of another variation of one card. `productItemIndex` is the card's place in
 * the list and comes back in the success, next to the product that belongs there.
 */
export interface VariationRequest extends ListScope {
  productItemIndex: number;
  productCode: string;
  styleCode: string;
  searchDyProductsData?: PersonalisedSet;
}

/**
 * The three creators are taken by position, so their order must stay request, success, failure.
 * Swapping two would still give valid names with the wrong meaning.
 */
export const [fetchProductsRequest, fetchProductsSuccess, fetchProductsFailure] = requestActions<
  FirstPageRequest,
  FirstPage
>('FETCH_PRODUCTS');

/**
 * Carries no page number, and its success brings products without filters, unlike the first page.
 */
export const [fetchMoreProductsRequest, fetchMoreProductsSuccess, fetchMoreProductsFailure] =
  requestActions<ListScope, { productData: ProductsPage }>('FETCH_MORE_PRODUCTS');

/**
 * The request has no payload, so these recommendations depend on nothing the caller passes in.
 */
export const [
  fetchProductsRecommendationsRequest,
  fetchProductsRecommendationsSuccess,
  fetchProductsRecommendationsFailure,
] = requestActions<void, Pick<CategoryProducts, 'recommendations'>>(
  'FETCH_PRODUCTS_RECOMMENDATIONS',
);

/**
 * Loads filters for a scope without loading its products.
 */
export const [
  fetchProductsFiltersRequest,
  fetchProductsFiltersSuccess,
  fetchProductsFiltersFailure,
] = requestActions<ListScope, { filters: ProductFilter[]; facets: SearchFacet[] }>(
  'FETCH_PRODUCTS_FILTERS',
);

/** `selectedFilter` is the option just ticked, which a failure unticks again. */
export const [
  fetchProductsFiltersMetaRequest,
  fetchProductsFiltersMetaSuccess,
  fetchProductsFiltersMetaFailure,
] = requestActions<
  ListScope & { selectedFilter?: OfOption },
  { metaInfo: { productsCount: number } }
>('FETCH_PRODUCTS_FILTERS_META');

/** The indexes are those of the page's first and last card. */
export const [
  fetchPlpProductsDetailsRequest,
  fetchPlpProductsDetailsSuccess,
  fetchPlpProductsDetailsFailure,
] = requestActions<
  { products: ProductReference[]; startIndex: number; endIndex: number },
  { productData: PlpProduct[] }
>('FETCH_PLP_PRODUCTS_DETAILS');

/**
 * The success names the selected variation apart from the updated product, because the product
 * holds the whole card and not just the chosen variation.
 */
export const [
  fetchPlpProductVariationDetailsRequest,
  fetchPlpProductVariationDetailsSuccess,
  fetchPlpProductVariationDetailsFailure,
] = requestActions<
  VariationRequest,
  { productItemIndex: number; updatedProduct: PlpProduct; selectedVariationCode: string }
>('FETCH_PLP_PRODUCT_VARIATION_DETAILS');

/**
 * Without a type argument an action has no payload, so the list named in `meta` is all it says.
 */
export const initProductCategoryStore = metaAction('INIT_PRODUCT_CATEGORY_STORE');
export const resetProductsState = metaAction('RESET_PRODUCTS_STATE');
export const setProductsPagingOptions = metaAction<{ pagingOptions: PagingOptions }>(
  'SET_PRODUCTS_PAGING_OPTIONS',
);
/**
 * Selects a variation by code on the card at `productIndex`. It is a plain action, for when
 * nothing has to be fetched, while the variation request above goes with a load.
 */
export const setPlpProductCurrentVariation = metaAction<{
  productIndex: number;
  variationCode: string;
}>('SET_PLP_PRODUCT_CURRENT_VARIATION');

/**
 * This and the next actions work on the filter selection, which is separate from the filters
 * applied to the list. `applySelectedFilters` is the step from one to the other.
 */
export const initSelectedFilters = metaAction('INIT_SELECTED_FILTERS');
export const resetSelectedFilters = metaAction('RESET_SELECTED_FILTERS');
export const applySelectedFilters = metaAction('APPLY_SELECTED_FILTERS');
export const selectProductsFilterOption = metaAction<OfOption>('SELECT_PRODUCT_FILTER_OPTION');
/**
 * Takes the same payload as the action above, but is a separate action for filters that allow one
 * choice at a time.
 */
export const selectProductsFilterOptionSingle = metaAction<OfOption>(
  'SELECT_PRODUCT_FILTER_OPTION_SINGLE',
);
export const unselectProductsFilterOption = metaAction<OfOption>('UNSELECT_PRODUCT_FILTER');
/**
 * Needs just the filter, since it concerns all of its options.
 */
export const selectAllProductsFilterOptions = metaAction<OfFilter>(
  'SELECT_ALL_PRODUCT_FILTER_OPTIONS',
);
export const unselectAllProductsFilterOptions = metaAction<OfFilter>(
  'UNSELECT_ALL_PRODUCT_FILTER_OPTIONS',
);
/**
 * The counterpart of `unselectProductsFilterOption` for applied filters. Removing a chip
 * dispatches both, followed by a new first page request.
 */
export const unselectAppliedProductsFilterOption = metaAction<OfOption>(
  'UNSELECT_APPLIED_PRODUCT_FILTER',
);
/**
 * Takes a whole selection at once, where the other filter actions name a single option or filter.
 */
export const preselectAppliedProductsFilterOption = metaAction<{ filters: FilterSelection }>(
  'PRESELECT_APPLIED_PRODUCT_FILTER',
);

/**
 * Changes the store alone. A screen that keeps the categories in its route as well has to update
 * the route itself.
 */
export const addL1CategoryFilter = metaAction<{ l1CategoryId: string }>('ADD_L1_CATEGORY_FILTER');
export const removeL1CategoryFilter = metaAction<{ l1CategoryId: string }>(
  'REMOVE_L1_CATEGORY_FILTER',
);

/**
 * A null style stands for no style, so clearing the choice needs no action of its own.
 */
export const setProductStyle = metaAction<{ style: StyleOption | null }>('SET_PRODUCT_STYLE');
export const setProductStyleGuideState = metaAction<{ isStyleGuideExpanded: boolean }>(
  'SET_STYLE_GUIDE_STATE',
);
