/*
 * Supplies what the sagas of the product list share when they make requests: the search type, the
 * applied filters and sorting as parameters, and filters built from the facets of an answer. It
 * also ties a load to the life of its list, so that an outdated answer is not stored. The list is
 * found by the id in an action's meta, and the rest is read from the store at the time of the
 * call.
 */
import type { Action } from '@reduxjs/toolkit';
import { call, put, race, select, take } from 'typed-redux-saga';

import { selectAppCurrencyDigitalsAfterDot } from '@framework/core/app/selectors';
import { abandonRequest } from '@framework/core/requests/actions';
import type { RequestRef } from '@framework/core/requests/requestKey';
import type { Saga } from '@framework/core/sagas/types';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { selectProductSearchSettingsFacetTitles } from '@framework/features/catalogue/model/searchSettings';
import { prepareSearchType } from '@framework/features/search/model/queries';
import type {
  SearchFacet,
  SearchSettings,
  SearchType,
} from '@framework/services/api/catalogue.types';

import { fetchProductsRequest, resetProductsState, type FirstPageRequest } from '../model/actions';
import { filtersToParams, prepareFilters } from '../model/filters';
import {
  selectCategoryAppliedFiltersOptionsForRequest,
  selectCategoryAppliedSortOptionForRequest,
} from '../model/filterSelectors';
import { listIdOf } from '../model/listId';
import type { ProductFilter } from '../model/types';

export type FiltersParams = Record<string, string>;

/**
 * The request's own `searchType` is handed on as the forced one, and the mere presence of
 * `searchDyProductsData` marks a search by product codes.
 */
export const searchTypeOf = (request: Omit<FirstPageRequest, 'categoryId'>) =>
  prepareSearchType({
    ...request,
    forcedSearchType: request.searchType,
    bulkProductsSearchSkus: Boolean(request.searchDyProductsData),
  });

export function* getAppliedParams(listId: string, searchType: SearchType): Saga<FiltersParams> {
  return filtersToParams(
    yield* select(selectCategoryAppliedFiltersOptionsForRequest, { listId }),
    yield* select(selectCategoryAppliedSortOptionForRequest(searchType), { listId }),
    yield* select(selectProductSearchSettingsFacetTitles(searchType)),
  );
}

export function* makeFilters(
  facets: SearchFacet[],
  searchSettings: SearchSettings,
): Saga<ProductFilter[]> {
  return prepareFilters({
    filters: facets,
    searchSettings,
    currency: yield* select(selectUserCurrency),
    digitsAfterDot: yield* select(selectAppCurrencyDigitalsAfterDot),
  });
}

/** Runs a page's load, unless its list is loaded afresh or closed first. */
export function* whileListIsCurrent(request: RequestRef, load: () => Saga): Saga {
  // Matches the list id too, so loading or closing one list leaves the loads of another alone.
  const endsList = (action: Action) =>
    (fetchProductsRequest.match(action) || resetProductsState.match(action)) &&
    listIdOf(action.meta) === listIdOf(request.meta);

  // The race cancels the loser, so an ended load stops before its next step. `take` sees only
  // actions dispatched after the race has started, so a first-page request does not end itself.
  const { ending } = yield* race({ loaded: call(load), ending: take(endsList) });
  // A newer request of the same kind has taken the loading state over.
  if (ending && ending.type !== request.type) yield* put(abandonRequest(request));
}
