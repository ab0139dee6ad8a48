import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type { FilterSelection } from '@framework/features/catalogue/model/filters';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type {
  ProductReference,
  SearchFacet,
  SearchSettings,
  SearchType,
} from '@framework/services/api/catalogue.types';

import type {
  CategoryProducts,
  ListScope,
  OfList,
  PagingOptions,
  PersonalisedSet,
  ProductFilter,
  ProductsPage,
  StyleOption,
} from './types';

type OfFilter = OfList & { filterId: string };
export type OfOption = OfFilter & { optionId: string };

export interface FirstPageRequest extends ListScope {
  searchDyProductsData?: PersonalisedSet;
  shouldLoadCategories?: boolean;
  isSearchWithPreselectedCategoryId?: boolean;
}

export interface FirstPage extends OfList {
  productData: ProductsPage;
  filters: ProductFilter[];
  productCodes?: string[];
  isSearchWithPreselectedCategoryId?: boolean;
}

export interface VariationRequest extends ListScope {
  productItemIndex: number;
  productCode: string;
  styleCode: string;
  searchDyProductsData?: PersonalisedSet;
}

export const [fetchProductsRequest, fetchProductsSuccess, fetchProductsFailure] = requestActions<
  FirstPageRequest,
  FirstPage
>('FETCH_PRODUCTS');

export const [fetchMoreProductsRequest, fetchMoreProductsSuccess, fetchMoreProductsFailure] =
  requestActions<ListScope, OfList & { productData: ProductsPage }>('FETCH_MORE_PRODUCTS');

export const [
  fetchProductsRecommendationsRequest,
  fetchProductsRecommendationsSuccess,
  fetchProductsRecommendationsFailure,
] = requestActions<OfList, OfList & Pick<CategoryProducts, 'recommendations'>>(
  'FETCH_PRODUCTS_RECOMMENDATIONS',
);

export const [
  fetchProductsFiltersRequest,
  fetchProductsFiltersSuccess,
  fetchProductsFiltersFailure,
] = requestActions<ListScope, OfList & { filters: ProductFilter[]; facets: SearchFacet[] }>(
  'FETCH_PRODUCTS_FILTERS',
);

/** `selectedFilter` is the option just ticked, which a failure unticks again. */
export const [
  fetchProductsFiltersMetaRequest,
  fetchProductsFiltersMetaSuccess,
  fetchProductsFiltersMetaFailure,
] = requestActions<
  ListScope & { selectedFilter?: OfOption },
  OfList & { metaInfo: { productsCount: number } }
>('FETCH_PRODUCTS_FILTERS_META');

/** The indexes are those of the page's first and last card. */
export const [
  fetchPlpProductsDetailsRequest,
  fetchPlpProductsDetailsSuccess,
  fetchPlpProductsDetailsFailure,
] = requestActions<
  OfList & { products: ProductReference[]; startIndex: number; endIndex: number },
  OfList & { productData: PlpProduct[] }
>('FETCH_PLP_PRODUCTS_DETAILS');

export const [
  fetchPlpProductVariationDetailsRequest,
  fetchPlpProductVariationDetailsSuccess,
  fetchPlpProductVariationDetailsFailure,
] = requestActions<
  VariationRequest,
  OfList & { productItemIndex: number; updatedProduct: PlpProduct; selectedVariationCode: string }
>('FETCH_PLP_PRODUCT_VARIATION_DETAILS');

export const [
  fetchProductSearchSettingsRequest,
  fetchProductSearchSettingsSuccess,
  fetchProductSearchSettingsFailure,
] = requestActions<void, Record<SearchType, SearchSettings>>('FETCH_PRODUCT_SEARCH_SETTINGS');

export const resetProductSearchSettings = createAction('RESET_PRODUCT_SEARCH_SETTINGS');

export const initProductCategoryStore = createAction<OfList>('INIT_PRODUCT_CATEGORY_STORE');
export const resetProductsState = createAction<OfList>('RESET_PRODUCTS_STATE');
export const setProductsPagingOptions = createAction<OfList & { pagingOptions: PagingOptions }>(
  'SET_PRODUCTS_PAGING_OPTIONS',
);
export const setPlpProductCurrentVariation = createAction<
  OfList & { productIndex: number; variationCode: string }
>('SET_PLP_PRODUCT_CURRENT_VARIATION');

export const initSelectedFilters = createAction<OfList>('INIT_SELECTED_FILTERS');
export const resetSelectedFilters = createAction<OfList>('RESET_SELECTED_FILTERS');
export const applySelectedFilters = createAction<OfList>('APPLY_SELECTED_FILTERS');
export const selectProductsFilterOption = createAction<OfOption>('SELECT_PRODUCT_FILTER_OPTION');
export const selectProductsFilterOptionSingle = createAction<OfOption>(
  'SELECT_PRODUCT_FILTER_OPTION_SINGLE',
);
export const unselectProductsFilterOption = createAction<OfOption>('UNSELECT_PRODUCT_FILTER');
export const selectAllProductsFilterOptions = createAction<OfFilter>(
  'SELECT_ALL_PRODUCT_FILTER_OPTIONS',
);
export const unselectAllProductsFilterOptions = createAction<OfFilter>(
  'UNSELECT_ALL_PRODUCT_FILTER_OPTIONS',
);
export const unselectAppliedProductsFilterOption = createAction<OfOption>(
  'UNSELECT_APPLIED_PRODUCT_FILTER',
);
export const preselectAppliedProductsFilterOption = createAction<
  OfList & { filters: FilterSelection }
>('PRESELECT_APPLIED_PRODUCT_FILTER');

export const addL1CategoryFilter = createAction<{ l1CategoryId: string }>('ADD_L1_CATEGORY_FILTER');
export const removeL1CategoryFilter = createAction<{ l1CategoryId: string }>(
  'REMOVE_L1_CATEGORY_FILTER',
);
export const resetL1CategoryFilters = createAction('RESET_L1_CATEGORY_FILTERS');

export const setProductStyle = createAction<OfList & { style: StyleOption | null }>(
  'SET_PRODUCT_STYLE',
);
export const setProductStyleGuideState = createAction<OfList & { isStyleGuideExpanded: boolean }>(
  'SET_STYLE_GUIDE_STATE',
);
