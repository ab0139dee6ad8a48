/*
 * Translates a screen view into a Dynamic Yield page type, with data for lists and the cart, and
 * hands it to sendDyPageViewEventSaga under the route key. describePage makes the choice, and only
 * its cart case may have to wait, because the SKUs come from the store and not from the route.
 */
import { call, select, take } from 'typed-redux-saga';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import type { RouteData } from '@framework/core/navigation/getRouteData';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import {
  fetchShoppingCartFailure,
  fetchShoppingCartSuccess,
} from '@framework/features/bag/model/actions';
import {
  selectShoppingCartItems,
  selectShoppingCartItemSkus,
} from '@framework/features/bag/model/selectors';

import type { EventOf } from '../model/events';
import { getListCategories, readParam } from '../model/screenNames';
import type { DyPage } from './dynamicYield';

function getListData(params: RouteData['params']) {
  const query = readParam(params, 'searchQuery');
  // Both conditions must hold for a search page: a query of 'boots' under the search category
  // gives ['boots'], while the same query under another category is ignored in favour of the
  // category list.
  return readParam(params, 'categoryId') === SEARCH_CATEGORY_ID && query !== undefined
    ? [query]
    : getListCategories(params);
}

function* getBagSkus(): Saga<string[]> {
  // If no items are in the store yet, waits for a cart fetch to end. Failure also ends the wait,
  // as otherwise a failed fetch would hold back the page view. The saga starts no fetch itself.
  if (!(yield* select(selectShoppingCartItems)))
    yield* take([fetchShoppingCartSuccess.type, fetchShoppingCartFailure.type]);
  return yield* select(selectShoppingCartItemSkus);
}

function* describePage({ currentRouteKey, params }: RouteData): Saga<DyPage> {
  switch (currentRouteKey) {
    case 'mainHome':
      return { type: 'HOMEPAGE' };
    case 'productList':
      return { type: 'CATEGORY', data: getListData(params) };
    case 'productDetail':
      return { type: 'PRODUCT' };
    case 'shoppingCart':
      return { type: 'CART', data: yield* getBagSkus() };
    case 'magazineDetails':
      return { type: 'POST' };
    // Routes without a case are still reported, under a catch-all type.
    default:
      return { type: 'OTHER' };
  }
}

export function* dyPageViewEventHandlerSaga({ data }: EventOf<'log_screen_view'>): Saga {
  const page = yield* describePage(data);
  yield* call(injectSagas().sendDyPageViewEventSaga, { pageId: data.currentRouteKey, ...page });
}
