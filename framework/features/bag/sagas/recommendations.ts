/*
 * Loads two recommendation lists for the bag, one for each list id.
 * fetchShoppingCartRecommendationsSaga collects the product codes of the bag and runs both list
 * sagas side by side. A list saga can also be started by its own request, and it catches its own
 * error, so one failed list does not stop the other.
 */
import { all, call, put } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import type { CartData } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';

type ListRequest = ReturnType<typeof actions.fetchAlsoBoughtShoppingCartRecommendationsRequest>;

/**
 * Only prepares the call, which runs when a list saga yields it, so a failed load lands in that
 * saga's catch block.
 */
const recommend = (id: string, skus: string[]) =>
  call(injectSagas().fetchDYRecommendations, { id, context: { type: 'CART', data: skus } });

export function* fetchRecentlyViewedShoppingCartRecommendationsSaga({
  payload,
}: ListRequest): Saga {
  try {
    const list = yield* recommend('CART_RECOMMENDATIONS_TWO', payload);
    yield* put(actions.fetchRecentlyViewedShoppingCartRecommendationsSuccess(list));
  } catch (error) {
    yield* put(actions.fetchRecentlyViewedShoppingCartRecommendationsFailure(error));
  }
}

export function* fetchAlsoBoughtShoppingCartRecommendationsSaga({ payload }: ListRequest): Saga {
  try {
    const list = yield* recommend('CART_RECOMMENDATIONS', payload);
    yield* put(actions.fetchAlsoBoughtShoppingCartRecommendationsSuccess(list));
  } catch (error) {
    yield* put(actions.fetchAlsoBoughtShoppingCartRecommendationsFailure(error));
  }
}

export function* fetchShoppingCartRecommendationsSaga(known?: CartData): Saga {
  const sagas = injectSagas();
  // A failed info request becomes null, and the saga then ends without starting either list.
  const cartData =
    known ??
    (yield* call(() =>
      injectNetworkService()
        .getCartInfo()
        .catch(() => null),
    ));
  if (!cartData) return;

  const { items } = cartData.cart;
  // A bag without lines still gives a list with one entry, so both requests are made in that case
  // too.
  const skus = items?.length ? items.map(({ sku }) => sku) : [''];
  // The list sagas are called with request actions rather than started by a put, so this saga ends
  // only after both lists have.
  yield* all([
    call(
      sagas.fetchRecentlyViewedShoppingCartRecommendationsSaga,
      actions.fetchRecentlyViewedShoppingCartRecommendationsRequest(skus),
    ),
    call(
      sagas.fetchAlsoBoughtShoppingCartRecommendationsSaga,
      actions.fetchAlsoBoughtShoppingCartRecommendationsRequest(skus),
    ),
  ]);
}
