/*
 * Loads the facets and the result count for a filter choice that is still being edited. Both
 * request handlers turn the pending selection in the store into request parameters first, and
 * report the outcome through a success or failure action of the same list. The count handler also
 * starts the facet handler, so one change refreshes both. When a count fails, the option that
 * caused it is taken back and the count is asked for again.
 */
import { call, fork, put, select } from 'typed-redux-saga';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import {
  selectProductDefaultSortOption,
  selectProductSearchSettings,
  selectProductSearchSettingsFacetTitles,
} from '@framework/features/catalogue/model/searchSettings';
import { selectShopCategoryRequestId } from '@framework/features/catalogue/model/selectors';
import { loadSearchSettings } from '@framework/features/catalogue/shared/loadSearchSettings';
import type { SearchFacet } from '@framework/services/api/catalogue.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { listIdOf } from '../model/listId';
import { filtersToParams } from '../model/filters';
import { selectCategorySelectedFiltersOptionsForRequest } from '../model/filterSelectors';
import type { ListScope } from '../model/types';
import { makeFilters, searchTypeOf, type FiltersParams } from './requests';

/**
 * Leaves categoryId out because the category is already translated here into the id that the
 * service expects.
 */
interface FacetsRequest extends Omit<ListScope, 'categoryId'> {
  categoryRequestId: string;
  filtersParams: FiltersParams;
}

/**
 * The service still wants the translated id under the name categoryId, hence the renaming in the
 * call.
 */
export function* getProductsFiltersSaga({
  categoryRequestId,
  ...scope
}: FacetsRequest): Saga<SearchFacet[]> {
  const { getProductsFilters, getProductsFiltersV2 } = injectNetworkService();
  const toggles = yield* select(selectFeatureToggles);
  // Without loaded toggles the first variant is used. The chosen function is called detached from
  // its service object, so it cannot rely on this.
  const getFacets = toggles?.isFeatureFilterFacetsV2Enabled
    ? getProductsFiltersV2
    : getProductsFilters;
  return yield* call(getFacets, { ...scope, categoryId: categoryRequestId });
}

/** The choice being edited, always in the default order: a sort changes no count. */
function* describePendingChoice({ categoryId, ...scope }: ListScope, listId: string) {
  const searchType = searchTypeOf(scope);
  // The search settings name the filters. Without them, only the sort would be left.
  yield* loadSearchSettings(searchType);
  // These values are read from the store only after the settings have loaded, since the default
  // sort and the facet titles both come from them.
  return {
    searchType,
    searchQuery: scope.searchQuery,
    searchPromotionId: scope.searchPromotionId,
    categoryRequestId: yield* select(selectShopCategoryRequestId, categoryId),
    filtersParams: filtersToParams(
      yield* select(selectCategorySelectedFiltersOptionsForRequest, { listId }),
      yield* select(selectProductDefaultSortOption(searchType)),
      yield* select(selectProductSearchSettingsFacetTitles(searchType)),
    ),
  };
}

export function* fetchProductsFiltersSaga({
  payload,
  meta,
}: ReturnType<typeof actions.fetchProductsFiltersRequest>): Saga {
  try {
    // Inside the try, so that failing search settings also end in the failure action instead of
    // stopping the saga.
    const request = yield* describePendingChoice(payload, listIdOf(meta));
    const facets = yield* call(injectSagas().getProductsFiltersSaga, request);
    const stored = yield* select(selectProductSearchSettings, request.searchType);
    // The settings may still lack facet titles after the load. They are then requested directly
    // and used for this answer alone; nothing here stores them.
    const settings = stored.facetTitles
      ? stored
      : yield* call(injectNetworkService().getSearchOptions, request.searchType);
    const filters = yield* makeFilters(facets, settings);
    yield* put(actions.fetchProductsFiltersSuccess({ filters, facets }, meta));
  } catch (error) {
    yield* put(actions.fetchProductsFiltersFailure(error, meta));
  }
}

/** Counts the results of the choice being edited, and reloads its facets alongside. */
export function* fetchProductsFiltersMetaSaga({
  payload: { selectedFilter, ...scope },
  meta,
}: ReturnType<typeof actions.fetchProductsFiltersMetaRequest>): Saga {
  // Runs the facet saga directly, without dispatching its request action. The fork is attached: it
  // runs beside the count, is cancelled with this saga, and keeps it from finishing first. Its own
  // catch handles a failed facet request, so that does not abort the count.
  yield* fork(fetchProductsFiltersSaga, actions.fetchProductsFiltersRequest(scope, meta));
  try {
    const { categoryRequestId, filtersParams, searchType, searchQuery, searchPromotionId } =
      yield* describePendingChoice(scope, listIdOf(meta));
    const metaInfo = yield* call(
      injectNetworkService().getProductsFiltersMeta,
      categoryRequestId,
      filtersParams,
      searchType,
      searchQuery,
      searchPromotionId,
    );
    yield* put(actions.fetchProductsFiltersMetaSuccess({ metaInfo }, meta));
  } catch (error) {
    // The option has to leave the selection before the new request below, which reads the
    // selection from the store again. That request carries no selectedFilter, so a second failure
    // ends with the failure action: one option causes at most one repeat.
    if (selectedFilter) yield* put(actions.unselectProductsFilterOption(selectedFilter, meta));
    yield* put(actions.fetchProductsFiltersMetaFailure(error, meta));
    // The option that is gone has narrowed the other filters, or is about to.
    if (selectedFilter) yield* put(actions.fetchProductsFiltersMetaRequest(scope, meta));
  }
}
