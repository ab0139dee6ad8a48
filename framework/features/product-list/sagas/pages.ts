/*
 * Loads the first page of a product list, its further pages, and the recommendations for a search
 * without results. Each page takes the same path: read the applied filters, request the page,
 * store its paging, put the success action, then ask for the details of the new cards. Further
 * pages rely on what the first one left in the store, namely the paging and the codes of a
 * personalised set. Failures end in an action for the list concerned.
 */
import { all, call, put, select, spawn } from 'typed-redux-saga';

import { MAX_CATEGORY_LEVEL, SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  setAlgoliaAttributes,
  startMeasureFlowPerformance,
} from '@framework/features/analytics/model/actions';
import { selectAlgoliaIndexData } from '@framework/features/analytics/model/selectors';
import { fetchShopSubCategoriesRequest } from '@framework/features/catalogue/model/actions';
import { selectProductSearchSettings } from '@framework/features/catalogue/model/searchSettings';
import { selectShopCategoryById } from '@framework/features/catalogue/model/selectors';
import { loadMissingCategories } from '@framework/features/catalogue/shared/loadMissingCategories';
import type { ProductListResponse } from '@framework/services/api/catalogue.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { listIdOf } from '../model/listId';
import { selectCategoryProducts, selectProductCategoryData } from '../model/selectors';
import {
  chooseProductCodes,
  receivePage,
  requestDetails,
  requestPage,
  type ListRequest,
} from './onePage';
import { getAppliedParams, makeFilters, searchTypeOf, whileListIsCurrent } from './requests';

/**
 * The two names of a pair belong together: the flow starts and cancels a measurement, the metric
 * completes it.
 */
const SEARCH_TIMING = { flow: 'SearchListPage', metric: 'search_list_page_loaded' } as const;
const CATEGORY_TIMING = { flow: 'ProductListPage', metric: 'product_list_page_loaded' } as const;

export function* getProductListSaga(request: ListRequest): Saga<ProductListResponse> {
  const { filtersParams, page, searchType, searchQuery, searchPromotionId } = request;
  // Just the category differs between the two requests, so both see the same filters, page and
  // query.
  const search = (categoryId: string) =>
    injectNetworkService().getProductsList(
      categoryId,
      filtersParams,
      page,
      searchType,
      searchQuery,
      searchPromotionId,
    );

  // An ordinary list needs one request and keeps the facets of its own answer.
  if (!request.isSearchWithPreselectedCategoryId) return yield* call(search, request.categoryId);
  // The chips offer every department of the search, not only the chosen one. The list can do without them.
  const wholeSearch = search(SEARCH_CATEGORY_ID).catch(() => undefined);
  // The whole search is already under way, so the two requests overlap. Its catch was attached at
  // once, so a failure there cannot become an unhandled rejection, even if this call throws first.
  const narrowed = yield* call(search, request.categoryId);
  const whole = yield* awaitBriefly(function* takeWhole(): Saga<ProductListResponse | undefined> {
    return yield* call(() => wholeSearch);
  });
  // Items and totals come from the chosen department, facets from the whole search. If that one
  // failed or brought none, the list is empty rather than the narrowed facets, which would cover
  // the chosen department only.
  return { ...narrowed, facets: whole?.facets ?? [] };
}

function* loadDeepSubcategories(categoryId: string): Saga {
  const category = yield* select(selectShopCategoryById, categoryId);
  // An unknown category is skipped, as is one above the deepest level of the tree. With a maximum
  // of 3, a category of level 2 loads nothing here and one of level 3 does.
  if (!category || category.level < MAX_CATEGORY_LEVEL) return;
  const { analyticsMetadata } = category;
  yield* call(
    injectSagas().fetchShopSubcategoriesSaga,
    fetchShopSubCategoriesRequest({ categoryId, analyticsMetadata }),
  );
}

/** The index is named after the first sort used, and stays until a list closes. */
function* setAlgoliaAttributesSaga(sortOption: string, listId: string, isSRP: boolean): Saga {
  const hasIndex = yield* select(selectAlgoliaIndexData);
  // Spreading false adds no key, so an index that is already set is left out of the action instead
  // of being sent as undefined.
  yield* put(
    setAlgoliaAttributes({ ...(!hasIndex && { algoliaIndex: sortOption }), listId, isSRP }),
  );
}

function* loadFirstPage({
  payload: request,
  meta,
}: ReturnType<typeof actions.fetchProductsRequest>): Saga {
  const listId = listIdOf(meta);
  const {
    categoryId,
    searchDyProductsData,
    shouldLoadCategories,
    isSearchWithPreselectedCategoryId,
  } = request;
  // A query, a promotion or the type itself each make this a search. The result picks the timing
  // pair and the analytics flag, while searchTypeOf decides the type that is requested.
  const isSearch = Boolean(
    request.searchQuery || request.searchPromotionId || request.searchType === 'srp',
  );
  const { flow, metric } = isSearch ? SEARCH_TIMING : CATEGORY_TIMING;
  const searchType = searchTypeOf(request);

  try {
    yield* put(startMeasureFlowPerformance(flow));
    // Loads the search settings when they are missing.
    yield* call(injectSagas().getSearchSortBySaga, searchType);
    // Has to follow the call above, which makes sure the search settings are there for building
    // the parameters.
    const filtersParams = yield* getAppliedParams(listId, searchType);

    // The products and the category tree load side by side. A failing product request ends the
    // whole step and leads to the catch.
    const {
      list: { answer, productCodes },
    } = yield* all({
      list: call(function* () {
        // Without a personalised set the codes stay undefined and the page is requested by
        // category. With one, the codes must be known before the page can be asked for.
        const codes = searchDyProductsData && (yield* chooseProductCodes(searchDyProductsData));
        const page = yield* requestPage({ ...request, searchType, filtersParams, page: 0 }, codes);
        return { answer: page, productCodes: codes };
      }),
      ...(shouldLoadCategories && { tree: awaitBriefly(loadMissingCategories) }),
    });
    // Comes after the tree, because the category is looked up in the store and would be skipped if
    // it were not there yet.
    if (shouldLoadCategories) yield* awaitBriefly(() => loadDeepSubcategories(categoryId));

    const productData = yield* receivePage(meta, answer, 0);
    // An empty search is still a success: the recommendations are requested in addition, and the
    // success action below follows as usual.
    if (searchType === 'srp' && productData.items.length === 0) {
      yield* put(actions.fetchProductsRecommendationsRequest(undefined, meta));
    }
    yield* put(markFlowPerformanceMetricAsCompleted(metric));

    const filters = yield* makeFilters(
      productData.facets,
      yield* select(selectProductSearchSettings, searchType),
    );
    // Spawned, so it is detached: an error in it does not reach this catch, and the list does not
    // wait for it.
    yield* spawn(guarded(setAlgoliaAttributesSaga), filtersParams.sortBy ?? '', listId, isSearch);
    // The product codes go along because loadNextPage reads them back from the list's state to
    // stay within the same set.
    yield* put(
      actions.fetchProductsSuccess(
        { categoryId, productData, filters, productCodes, isSearchWithPreselectedCategoryId },
        meta,
      ),
    );
    // Follows the success action, so that the cards at these indexes are in the list before their
    // details are asked for.
    yield* requestDetails(meta, productData, 0);
  } catch (error) {
    // Ends the measurement begun above, which would otherwise stay open after a failure.
    yield* put(cancelMeasureFlowPerformance(flow));
    yield* put(actions.fetchProductsFailure(error, meta));
  }
}

function* loadNextPage({
  payload: scope,
  meta,
}: ReturnType<typeof actions.fetchMoreProductsRequest>): Saga {
  const listId = listIdOf(meta);
  try {
    const { pagingOptions, productCodes } = yield* select(selectProductCategoryData, listId);
    // A list with stored product codes uses the search type whatever its scope says, so its
    // filters are read with the search settings.
    const searchType = productCodes ? 'srp' : searchTypeOf(scope);
    const filtersParams = yield* getAppliedParams(listId, searchType);
    // The stored page is the last one received: after the first page it is 0, so 1 is requested.
    const page = pagingOptions.page + 1;
    const answer = yield* requestPage({ ...scope, searchType, filtersParams, page }, productCodes);

    // The page named in the answer wins over the one requested, and the next request counts on
    // from it.
    const productData = yield* receivePage(meta, answer, answer.page ?? page);
    // Must be read before the success action adds the new cards. With 24 cards in the list the new
    // ones start at 24; read afterwards, a full page would already have moved the start to 48.
    const { length: startIndex } = yield* select(selectCategoryProducts, listId);
    yield* put(actions.fetchMoreProductsSuccess({ productData }, meta));
    yield* requestDetails(meta, productData, startIndex);
  } catch (error) {
    // If the request itself failed, receivePage has not run and the stored page is unchanged, so
    // another attempt asks for the same page.
    yield* put(actions.fetchMoreProductsFailure(error, meta));
  }
}

export function* fetchProductsSaga(action: ReturnType<typeof actions.fetchProductsRequest>): Saga {
  // The loader is passed as a function, so it is whileListIsCurrent that starts it, knowing from
  // the action which list it is for.
  yield* whileListIsCurrent(action, () => loadFirstPage(action));
}

export function* fetchMoreProductsSaga(
  action: ReturnType<typeof actions.fetchMoreProductsRequest>,
): Saga {
  yield* whileListIsCurrent(action, () => loadNextPage(action));
}

export function* fetchProductsRecommendationsSaga({
  meta,
}: ReturnType<typeof actions.fetchProductsRecommendationsRequest>): Saga {
  // Has its own pair of result actions, so failed recommendations do not turn the empty search
  // into a failed list.
  try {
    const recommendations = yield* call(injectSagas().fetchDYRecommendations, {
      id: 'NO_RESULTS_RECOMMENDATIONS',
      context: { type: 'OTHER' },
    });
    yield* put(actions.fetchProductsRecommendationsSuccess({ recommendations }, meta));
  } catch (error) {
    yield* put(actions.fetchProductsRecommendationsFailure(error, meta));
  }
}
