/*
 * Connects the favourites actions to their sagas, which are looked up in the registry once, at the
 * start. Additions and removals may overlap, while a newer page request replaces a running one of
 * the same kind.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatest } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* favoritesRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeEvery(actions.addProductsToWishlistRequest, sagas.addProductsToWishlistSaga);
  yield* takeEvery(actions.addProductToFavorites, sagas.addProductToFavoritesSaga);
  yield* takeLatest(actions.fetchFavoriteProductsRequest, sagas.fetchFavoriteProductsSaga);
  yield* takeEvery(actions.fetchWishlistRequest, sagas.fetchWishlistSaga);
  yield* takeEvery(actions.fetchWishlistTotalsRequest, sagas.fetchWishlistTotalsSaga);
  yield* takeEvery(actions.removeProductFromWishlistRequest, sagas.removeProductFromWishlistSaga);
  yield* takeEvery(actions.removeProductFromFavoritesRequest, sagas.removeUndoFavoritesSaga);
  // Has its own watcher, so asking for more does not cancel a reload.
  yield* takeLatest(actions.fetchMoreFavoriteProductsRequest, sagas.fetchFavoriteProductsSaga);
}
