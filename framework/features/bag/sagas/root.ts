/*
 * Connects the request actions of the bag to the sagas that carry them out, which it takes from
 * the saga registry. The watcher chosen for an action decides what happens when requests overlap:
 * with takeLatest a newer one replaces the older, with takeEvery they run side by side. Several
 * changes run inside catchUp, which asks for a new fetch of the bag if another write came in
 * between.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatest, takeLatestPerEntity } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';
import { catchUp } from './catchUp';

export function* shoppingCartRootSaga(): Saga {
  const sagas = injectSagas();

  // A newer fetch takes over from one still running, so that the older answer does not end up on
  // top of the newer.
  yield* takeLatest(actions.fetchShoppingCartRequest, sagas.fetchShoppingCartSaga);
  yield* takeEvery(actions.fetchShoppingCartInfoRequest, sagas.fetchShoppingCartInfoSaga);
  yield* takeEvery(actions.fetchFreeDeliveryDataRequest, sagas.fetchFreeDeliveryDataSaga);
  // The arrow function keeps the action away from the saga, whose optional first parameter is a
  // known bag; the action would be taken for one.
  yield* takeEvery(actions.getDeliveryInfoRequest, () => sagas.getDeliveryInfoSaga());

  // Called without the action for the same reason: with no known bag the saga reads the bag info
  // itself.
  yield* takeEvery(actions.fetchShoppingCartRecommendationsRequest, () =>
    sagas.fetchShoppingCartRecommendationsSaga(),
  );
  yield* takeEvery(
    actions.fetchRecentlyViewedShoppingCartRecommendationsRequest,
    sagas.fetchRecentlyViewedShoppingCartRecommendationsSaga,
  );
  yield* takeEvery(
    actions.fetchAlsoBoughtShoppingCartRecommendationsRequest,
    sagas.fetchAlsoBoughtShoppingCartRecommendationsSaga,
  );

  // catchUp gets a function and not a running saga, because its watch has to begin before the
  // change sends its request.
  yield* takeEvery(actions.addItemToShoppingCartRequest, (request) =>
    catchUp(() => sagas.addItemToShoppingCartSaga(request)),
  );
  yield* takeEvery(actions.addRecommendationItemToShoppingCartRequest, (request) =>
    catchUp(() => sagas.addRecommendationItemToShoppingCartSaga(request)),
  );
  yield* takeLatest(
    actions.fetchShoppingCartItemDetailsRequest,
    sagas.fetchShoppingCartItemDetailsSaga,
  );
  yield* takeEvery(actions.replaceShoppingCartItemRequest, (request) =>
    catchUp(() => sagas.replaceShoppingCartItemSaga(request)),
  );
  yield* takeEvery(actions.replaceShoppingCartCardItemRequest, (request) =>
    catchUp(() => sagas.replaceShoppingCartGiftCardItemSaga(request)),
  );
  // Requests are told apart by entity, so a new quantity for one line does not cut off a change to
  // another line that is still running.
  yield* takeLatestPerEntity(actions.updateShoppingCartItemQuantityRequest, (request) =>
    catchUp(() => sagas.updateShoppingCartItemQuantitySaga(request)),
  );
  yield* takeLatest(
    actions.bulkUpdateShoppingCartItemsQuantityRequest,
    sagas.bulkUpdateShoppingCartItemsQuantitySaga,
  );
  // Not wrapped here, because the saga calls catchUp itself once the removal is confirmed. With
  // takeEvery several lines can wait for their undo at the same time.
  yield* takeEvery(actions.removeItemFromShoppingCartRequest, sagas.removeItemFromShoppingCartSaga);
  yield* takeEvery(actions.moveShoppingCartItemToFavoritesRequest, (request) =>
    catchUp(() => sagas.moveShoppingCartItemToFavoritesSaga(request)),
  );

  yield* takeEvery(
    actions.getShoppingCartStockInformationRequest,
    sagas.getShoppingCartStockInformationSaga,
  );
  yield* takeEvery(
    actions.deleteOutOfStockItemsFromCartRequest,
    sagas.deleteOutOfStockItemsFromCartSaga,
  );
  yield* takeEvery(
    actions.moveOutOfStockItemsToFavoritesRequest,
    sagas.moveOutOfStockItemsToFavoritesSaga,
  );

  yield* takeEvery(actions.applyShoppingCartCouponRequest, sagas.applyShoppingCartCouponSaga);
  yield* takeEvery(actions.deleteShoppingCartCouponRequest, sagas.deleteShoppingCartCouponSaga);
  yield* takeEvery(
    actions.getShoppingCartAppliedCouponRequest,
    sagas.getShoppingCartAppliedCouponSaga,
  );
  // The discount sagas fetch the bag themselves, whereas the plain coupon sagas above end after
  // the change of the coupon.
  yield* takeEvery(actions.applyShoppingCartDiscountRequest, sagas.applyShoppingCartDiscountSaga);
  yield* takeEvery(actions.deleteShoppingCartDiscountRequest, sagas.deleteShoppingCartDiscountSaga);
  yield* takeEvery(actions.applyShoppingCartOfferRequest, sagas.applyShoppingCartOfferSaga);
  yield* takeEvery(actions.applyBenefitsRequest, sagas.applyBenefitsSaga);
  // A second removal request takes over from a running one, and the saga cancelled that way puts
  // neither its success nor its failure action.
  yield* takeLatest(actions.removeShoppingCartBenefitsRequest, sagas.removeBenefitsSaga);
}
