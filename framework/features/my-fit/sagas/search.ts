/*
 * Builds the query parameters for product searches, counts matches and fetches products. A caller
 * makes the parameters first and can pass the same record to hasProducts and firstProducts, so
 * that count and list rest on the same filters. Errors are not caught here and reach the calling
 * saga.
 */
import { call, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { preparePLPProduct } from '@framework/features/catalogue/model/cards';
import { prepareFiltersToRequest } from '@framework/features/catalogue/model/filters';
import {
  selectProductDefaultSortOption,
  selectProductSearchSettingsFacetTitles,
} from '@framework/features/catalogue/model/searchSettings';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { filtersToParams } from '@framework/features/product-list/model/filters';
import { injectNetworkService } from '@framework/services/inject';

import { selectMyFitSizeFilter } from '../model/selectors';
import type { FilterMap } from '../model/types';

/**
 * An empty map is allowed and asks for products without filters, still with a sort order.
 */
export function* searchParams(filters: FilterMap): Saga<Record<string, string>> {
  return filtersToParams(
    prepareFiltersToRequest(filters),
    yield* call(injectSagas().getSearchSortBySaga, 'srp' as const),
    [],
  );
}

/** For the saved size, without waiting for the search settings. */
export function* sizeParams(withSize = true): Saga<Record<string, string>> {
  // With `withSize` false the filter list is empty, but sort order and facet titles are still
  // read.
  return filtersToParams(
    withSize ? prepareFiltersToRequest(yield* select(selectMyFitSizeFilter, 'srp')) : [],
    yield* select(selectProductDefaultSortOption('srp')),
    yield* select(selectProductSearchSettingsFacetTitles('srp')),
  );
}

/**
 * Asks for the filters' metadata, so no products are loaded just to learn whether there are some.
 */
export function* hasProducts(categoryId: string, params: Record<string, string>): Saga<boolean> {
  const { productsCount } = yield* call(
    injectNetworkService().getProductsFiltersMeta,
    categoryId,
    params,
    'srp' as const,
  );
  return productsCount > 0;
}

export function* firstProducts(
  categoryId: string,
  params: Record<string, string>,
): Saga<PlpProduct[]> {
  const { items } = yield* call(
    injectNetworkService().getProductsList,
    categoryId,
    params,
    0,
    'srp' as const,
  );
  // The currency is read after the answer has come, so a change during the request still counts.
  return preparePLPProduct(items, yield* select(selectUserCurrency));
}
