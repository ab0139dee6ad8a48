/*
 * Turns a screen view into a DY page view: the route is mapped to a page type plus the identifiers
 * it shows, and both go to the injected sending saga. List pages get their identifiers from the
 * route parameters alone. Product, bag and article pages read theirs from the store and may first
 * wait for a request to end, so the event can leave well after the screen opened. The page comes
 * from the event's own route data, except that the shared bag check looks at the live route.
 */
import type { Action } from '@reduxjs/toolkit';
import { call, select, take } from 'typed-redux-saga';

import { selectProductConfiguration } from '@framework/core/app/selectors';
import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { getShownBy } from '@framework/core/navigation/hooks';
import type { RouteData } from '@framework/core/navigation/getRouteData';
import { navigationRef } from '@framework/core/navigation/navigationService';
import { injectSagas, type RootState } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import type { Saga } from '@framework/core/sagas/types';
import { waitForLoadingCompleted } from '@framework/core/sagas/waitFor';
import type { EventOf } from '@framework/features/analytics/model/events';
import { getListCategories, readParam } from '@framework/features/analytics/model/screenNames';
import type { DyPage } from '@framework/features/analytics/model/types';
import {
  fetchShoppingCartFailure,
  fetchShoppingCartRequest,
  fetchShoppingCartSuccess,
} from '@framework/features/bag/model/actions';
import {
  selectShoppingCartItems,
  selectShoppingCartItemSkus,
} from '@framework/features/bag/model/selectors';
import { prepareSizes } from '@framework/features/catalogue/model/sizes';
import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';
import { fetchMagazineDetailsRequest } from '@framework/features/content/model/actions';
import { selectMagazineDetails } from '@framework/features/content/model/selectors';
import {
  fetchProductDetailsPageFailure,
  fetchProductDetailsPageSuccess,
} from '@framework/features/product-details/model/actions';
import { selectProductDetailsTransformedData } from '@framework/features/product-details/model/selectors';

/**
 * The query counts only under the search category. With SEARCH_CATEGORY_ID and the query 'dress'
 * the result is ['dress']; the same category without a query falls through to the list categories.
 */
function getListData(params: RouteData['params']) {
  const query = readParam(params, 'searchQuery');
  return readParam(params, 'categoryId') === SEARCH_CATEGORY_ID && query !== undefined
    ? [query]
    : getListCategories(params);
}

/**
 * Blocks until the details request for this sku succeeds or fails, ignoring outcomes of other
 * products. An outcome dispatched before the take is missed, so look in the store first, as
 * getFirstVariantCode does.
 */
function* waitForSizes(sku: string): Saga<ProductAttributeItem[]> {
  const outcome = yield* take(
    (action: Action) =>
      (fetchProductDetailsPageSuccess.match(action) ||
        fetchProductDetailsPageFailure.match(action)) &&
      getShownBy(String(action.meta?.reducerId)) === sku,
  );
  // A failure also ends the wait; the empty list then leaves the caller without a first size.
  if (!fetchProductDetailsPageSuccess.match(outcome)) return [];
  const { data, cartItemSkus } = outcome.payload;
  // Built from the action's payload, so the sizes do not depend on what the store holds for the
  // product.
  return prepareSizes(
    data,
    cartItemSkus ?? [],
    undefined,
    yield* select(selectProductConfiguration),
  );
}

function* getFirstVariantCode(sku?: string): Saga<string[] | undefined> {
  if (sku === undefined) return undefined;
  const stored = yield* select((state: RootState) => {
    // The state is keyed by page id, not by sku, so each id is translated before comparing and the
    // first match wins.
    const page = Object.keys(state.productDetails).find((id) => getShownBy(id) === sku);
    return page ? selectProductDetailsTransformedData(state, page) : null;
  });
  // The wait runs only when the store offers no first size. The parentheses matter: without them
  // [0] would index the saga itself, not its result.
  const size = stored?.sizeItems[0] ?? (yield* waitForSizes(sku))[0];
  return size?.productVariantCode ? [size.productVariantCode] : undefined;
}

/** A shared bag stays on the route until the screen has merged it. */
function isSharedBagDue() {
  // Before the navigator is ready there is no route to ask, and the bag then counts as not shared.
  const params = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.params : undefined;
  return !!params && 'sharedCartData' in params && !!params.sharedCartData;
}

function* getBagSkus(): Saga<string[]> {
  const isBeingRead = yield* select(selectIsRequestLoading(fetchShoppingCartRequest));
  // Stored items are not enough while a merge or a read is due, since that outcome may still
  // change them. A failed read releases the wait too, and the skus are then taken from whatever is
  // stored.
  if (isSharedBagDue() || isBeingRead || !(yield* select(selectShoppingCartItems)))
    yield* take([fetchShoppingCartSuccess.type, fetchShoppingCartFailure.type]);
  return yield* select(selectShoppingCartItemSkus);
}

function* getArticleId(page?: string, url?: string): Saga<string[] | undefined> {
  if (page === undefined || url === undefined) return undefined;
  // The article is selected after the wait, because before it the store may not hold one yet. An
  // id of 42 becomes ['42'], and no article gives undefined.
  yield* waitForLoadingCompleted(fetchMagazineDetailsRequest({ page, url }));
  const article = yield* select(selectMagazineDetails, page, url);
  return article ? [String(article.id)] : undefined;
}

function* describePage({ currentRouteKey, params }: RouteData): Saga<DyPage> {
  switch (currentRouteKey) {
    case 'mainHome':
      return { type: 'HOMEPAGE' };
    case 'productList':
      return { type: 'CATEGORY', data: getListData(params) };
    case 'productDetail':
      return { type: 'PRODUCT', data: yield* getFirstVariantCode(readParam(params, 'sku')) };
    case 'shoppingCart':
      return { type: 'CART', data: yield* getBagSkus() };
    case 'magazineDetails':
      return {
        type: 'POST',
        data: yield* getArticleId(readParam(params, 'page'), readParam(params, 'url')),
      };
    default:
      return { type: 'OTHER' };
  }
}

/**
 * The page is described in full before the sender is called, so a pending request delays this
 * event instead of sending it without data.
 */
export function* dyPageViewEventHandlerSaga({ data }: EventOf<'log_screen_view'>): Saga {
  const page = yield* describePage(data);
  yield* call(injectSagas().sendDyPageViewEventSaga, { pageId: data.currentRouteKey, ...page });
}
