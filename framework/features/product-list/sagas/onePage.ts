/*
 * Provides the steps from which the first and the following pages of a product list are built. A
 * personalised set is first resolved to product codes; a page is then requested by those codes or
 * by category. The answer is split into paging options, which go to the store, and cards, which go
 * back to the caller. Once the caller has stored the cards, their details can be requested by
 * index range.
 */
import { call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import type { RequestMeta } from '@framework/core/store/actions';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { preparePLPProduct } from '@framework/features/catalogue/model/cards';
import { preparePlpProductDetailsRequest } from '@framework/features/catalogue/model/requests';
import { selectShopCategoryRequestId } from '@framework/features/catalogue/model/selectors';
import {
  getEqualByProductFieldValueFilter,
  prepareDyApiBlockDataFromChoice,
} from '@framework/features/content/model/choices';
import { prepareProductCodesFromRecommendationChoice } from '@framework/features/content/model/recommendationBlocks';
import type { RecommendationsCampaign } from '@framework/services/api/campaigns.types';
import type { ProductListResponse, SearchType } from '@framework/services/api/catalogue.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import type { ListScope, PersonalisedSet, ProductsPage } from '../model/types';
import { type FiltersParams } from './requests';

/**
 * Pages count from 0. The optional flag makes getProductListSaga ask for the facets of the whole
 * search as well.
 */
export interface ListRequest extends ListScope {
  searchType: SearchType;
  filtersParams: FiltersParams;
  page: number;
  isSearchWithPreselectedCategoryId?: boolean;
}

export function* chooseProductCodes({
  dySelectorName,
  pageName,
  categoryFieldValue,
}: PersonalisedSet): Saga<string[]> {
  // One selector is asked for, so just the first choice is taken. An empty list of choices leaves
  // it undefined, which the check below catches.
  const {
    choices: [choice],
  } = yield* injectSagas().fetchDyChoiceSaga<RecommendationsCampaign>({
    choices: [dySelectorName],
    pageName,
    filterArgs: getEqualByProductFieldValueFilter(
      dySelectorName,
      'parent_category',
      categoryFieldValue,
    ),
    options: { recsProductData: { fieldFilter: ['group_id'] } },
  });
  // Throwing lets the caller's catch report a failed list. Returning no codes instead would make
  // requestPage fall back to the plain category.
  if (!choice || !prepareDyApiBlockDataFromChoice(choice, 'tabbedRecommendations')) {
    throw new Error(`The campaign "${dySelectorName}" has no products`);
  }
  return prepareProductCodesFromRecommendationChoice(choice, 'tabbedRecommendations');
}

/** A personalised set is paged within its own product codes. */
export function* requestPage(
  request: ListRequest,
  productCodes?: string[],
): Saga<ProductListResponse> {
  const { filtersParams, page } = request;
  // The codes alone define the set, so the category is ignored here. Page 0 is sent as undefined,
  // while page 2 is sent as 2.
  if (productCodes) {
    return yield* call(injectNetworkService().getProductsListBySku, productCodes, {
      ...filtersParams,
      page: page || undefined,
    });
  }
  // The list knows the category by its store id; the request needs the translated one, which
  // replaces it after the spread.
  const categoryId = yield* select(selectShopCategoryRequestId, request.categoryId);
  return yield* call(injectSagas().getProductListSaga, { ...request, categoryId });
}

/** Stores an answer's paging and turns its hits into cards. */
export function* receivePage(
  meta: RequestMeta | undefined,
  answer: ProductListResponse,
  page: number,
): Saga<ProductsPage> {
  // The order counts, because the default of totalResults reads items. An answer with 24 items and
  // no totals gives 24 results and 0 pages.
  const { items, facets = [], totalPages = 0, totalResults = items.length, queryId = '' } = answer;
  // Number guards the sum in loadNextPage: if a page arrived as the string "1", adding 1 would
  // make "11".
  const pagingOptions = {
    page: Number(page),
    pagesCount: totalPages,
    itemsCount: totalResults,
    queryId,
  };
  yield* put(actions.setProductsPagingOptions({ pagingOptions }, meta));

  const cards = preparePLPProduct(items, yield* select(selectUserCurrency));
  // The step for swatches may return nothing, in which case the plain cards are used.
  const withSwatches = yield* call(injectSagas().addSwatchesToPlpProductsSaga, cards, items);
  return { items: withSwatches ?? cards, totalResults, facets };
}

export function* requestDetails(
  meta: RequestMeta | undefined,
  page: ProductsPage,
  startIndex: number,
): Saga {
  // An empty page has no index range: its end would lie before its start.
  if (page.items.length === 0) return;
  const products = preparePlpProductDetailsRequest(page);
  // The range includes its end: 24 items from index 24 on cover 24 to 47.
  const endIndex = startIndex + page.items.length - 1;
  yield* put(actions.fetchPlpProductsDetailsRequest({ products, startIndex, endIndex }, meta));
}
