/*
 * Finds out which filters of a saved style are out of stock and picks products to recommend for
 * it. The check compares the facets found by a search with the filters asked for, and publishes
 * the difference. Recommendations then depend on what the selectors say about the style: its own
 * products, or an alternative category with or without the saved size. Searches here get their
 * parameters from searchParams.
 */
import { call, put, select } from 'typed-redux-saga';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import type { SearchFacet } from '@framework/services/api/catalogue.types';
import type { MyFitStyleRecord } from '@framework/services/api/myFit.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import {
  selectIsMyFitStyleInStock,
  selectMyFitSize,
  selectMyFitSizeFilter,
  selectMyFitStyleAlternativeCategory,
  selectMyFitStyleFilter,
  selectMyFitStyleInStockFilter,
} from '../model/selectors';
import { extractOutOfStockFacets, prepareMyFitStyleFilter } from '../model/styleFilters';
import type { FilterMap, StyleRecommendations } from '../model/types';
import { firstProducts, hasProducts, searchParams } from './search';

/**
 * Searches the whole search category, not the style's own. An empty result means that nothing
 * matched, which the caller uses to decide on a second search.
 */
function* facetsOf(filters: FilterMap): Saga<SearchFacet[]> {
  const filtersParams = yield* searchParams(filters);
  return yield* call(injectNetworkService().getProductsFilters, {
    categoryId: SEARCH_CATEGORY_ID,
    filtersParams,
    searchType: 'srp' as const,
  });
}

export function* validateMyFitStyleSaga({
  payload: style,
}: ReturnType<typeof actions.validateMyFitStyleRequest>): Saga {
  try {
    const requested = yield* select(selectMyFitStyleFilter, style);
    // The second search may replace the facets, but the comparison below still uses the first set
    // of filters. A filter dropped for the second search is therefore still part of the
    // comparison.
    let facets = yield* facetsOf(requested);
    // When nothing matches, the size is the likeliest cause.
    if (facets.length === 0) facets = yield* facetsOf(prepareMyFitStyleFilter(style));
    const language = yield* select(selectLanguageOrDefault);
    yield* put(
      actions.validateMyFitStyleSuccess({
        filters: extractOutOfStockFacets(facets, requested),
        style,
        language,
      }),
    );
  } catch (error) {
    yield* put(actions.validateMyFitStyleFailure(error));
  }
}

/**
 * The success action says that the wait is over, not that the style is in stock. The check
 * publishes its result or error through its own actions, so there is no failure branch here.
 */
export function* validateMyFitStyleBeforeNavigationSaga({
  payload,
}: ReturnType<typeof actions.validateMyFitStyleBeforeNavigationRequest>): Saga {
  yield* awaitBriefly(() => validateMyFitStyleSaga(actions.validateMyFitStyleRequest(payload)));
  yield* put(actions.validateMyFitStyleBeforeNavigationSuccess(payload));
}

export function* fetchMyFitStyleFacetsSaga({
  payload,
}: ReturnType<typeof actions.fetchMyFitStyleFacetsRequest>): Saga {
  try {
    // Turns the list into a map: `[{ id: 'color', values: ['red'] }]` becomes `{ color: ['red']
    // }`. If an id occurs twice, the later entry wins.
    const filtersParams = yield* searchParams(
      Object.fromEntries(payload.params.map(({ id, values }) => [id, values])),
    );
    const facets = yield* call(injectSagas().getProductsFiltersSaga, {
      searchType: 'srp' as const,
      categoryRequestId: payload.categoryIds,
      filtersParams,
    });
    yield* put(actions.fetchMyFitStyleFacetsSuccess(facets));
  } catch (error) {
    yield* put(actions.fetchMyFitStyleFacetsFailure(error));
  }
}

/**
 * Tries three sources in order and stops at the first that fits. The returned `type` tells the
 * receiver which one it was.
 */
function* recommendFor(style: MyFitStyleRecord): Saga<StyleRecommendations> {
  if (yield* select(selectIsMyFitStyleInStock, style)) {
    const inStock = yield* select(selectMyFitStyleInStockFilter, style);
    return {
      type: 'primary',
      products: yield* firstProducts(SEARCH_CATEGORY_ID, yield* searchParams(inStock)),
    };
  }

  const categoryId = (yield* select(selectMyFitStyleAlternativeCategory))?.id ?? '';
  // Built once, so the count and the list that may follow use the same parameters.
  const inHerSize = yield* searchParams(yield* select(selectMyFitSizeFilter, 'srp'));
  // Without a saved size the right-hand side is not evaluated, and no count is requested.
  if ((yield* select(selectMyFitSize)) && (yield* hasProducts(categoryId, inHerSize))) {
    return { type: 'alternativeWithSize', products: yield* firstProducts(categoryId, inHerSize) };
  }
  // The last resort is not counted beforehand, so its list may be empty.
  return {
    type: 'alternativeWithoutSize',
    products: yield* firstProducts(categoryId, yield* searchParams({})),
  };
}

export function* fetchMyFitStyleRecommendationsSaga({
  payload,
}: ReturnType<typeof actions.fetchMyFitStyleRecommendationsRequest>): Saga {
  try {
    yield* put(actions.fetchMyFitStyleRecommendationsSuccess(yield* recommendFor(payload)));
  } catch (error) {
    yield* put(actions.fetchMyFitStyleRecommendationsFailure(error));
  }
}
