/*
 * Loads the bag, rids it of discontinued lines and puts it into the store; it also loads the short
 * bag info. fetchShoppingCartSaga reads the bag or merges a shared one into it, starts the side
 * loads as separate tasks, and cleans the bag before it puts success. The bag can change during
 * these waits, so watches on the network service's writes decide whether an answer is still usable
 * or the bag must be read again.
 */
import { all, call, put, select, spawn } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import { initCheckout } from '@framework/core/user/actions';
import { selectIsGuest } from '@framework/core/user/selectors';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  startMeasureFlowPerformance,
} from '@framework/features/analytics/model/actions';
import type {
  CartData,
  CartLineReference,
  ShortCartData,
} from '@framework/services/api/cart.types';
import { injectCrashlyticsService, injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { updateShoppingCartAfterBulkDelete } from '../model/changes';
import { lacksProduct } from '../model/lines';
import { prepareShoppingCartItemsToGetStockInformation } from '../model/requests';
import { selectShoppingCartShortRawData, selectShoppingCartToken } from '../model/selectors';
import { prepareOutOfStockItemsIds } from '../model/stock';

/**
 * The fields already known are spread in first, so the bag id is added to them rather than sent
 * alone.
 */
function tellCrashReporter(shoppingCartId: number) {
  const reporter = injectCrashlyticsService();
  reporter.captureUserData({ ...reporter.crashlyticUserData, shoppingCartId });
}

/** One piece left is enough for a line to stay, so the stock check is asked about one. */
function* findDiscontinuedLines({ cart }: CartData): Saga<CartLineReference[]> {
  // The spread makes new line objects, so the known bag keeps its quantities: a line of 3 is asked
  // about as 1 while the bag still says 3.
  const lines = (cart.items ?? []).filter(lacksProduct).map((line) => ({ ...line, quantity: 1 }));
  // Without a suspect line the stock request is saved.
  if (lines.length === 0) return [];
  const items = prepareShoppingCartItemsToGetStockInformation(lines);
  const stock = yield* call(injectNetworkService().getShoppingCartStockInformation, { items });
  return prepareOutOfStockItemsIds(stock.items);
}

/** Deletes the lines whose products neither the catalogue nor the stock check knows. */
function* sanitizeInvalidProductItems(known: CartData): Saga<CartData> {
  const network = injectNetworkService();
  // The watch has to start before the stock check, or a write during the check would go unnoticed.
  const isOutdated = network.writes.watch('cart');
  const items = yield* awaitBriefly(() => findDiscontinuedLines(known));
  // The shopper may have changed the bag while the stock check was on its way.
  const cartData = isOutdated() ? yield* call(network.getShoppingCart) : known;
  // A missing list, like an empty one, means that nothing is deleted. The returned bag may still
  // be the newly read one.
  if (!items?.length) return cartData;
  const answer = yield* call(network.deleteItemsFromShoppingCart, { items });
  yield* put(actions.markThatInvalidItemsWasDeleted(true));
  // cartData dates from before the deletion, so it is combined with the answer instead of being
  // returned as it is.
  return updateShoppingCartAfterBulkDelete(cartData, answer);
}

/** The bag neither waits for these nor fails with them. */
function* startSideLoads(cartData: CartData): Saga {
  const sagas = injectSagas();
  // Spawned tasks are detached, so they also run on when the fetch that started them is cancelled.
  yield* spawn(guarded(sagas.getDeliveryInfoSaga), cartData);
  yield* spawn(guarded(sagas.fetchShoppingCartPromotionsSaga), cartData);
  yield* spawn(guarded(sagas.fetchShoppingCartRecommendationsSaga), cartData);
  if (!(yield* select(selectIsGuest))) yield* spawn(guarded(sagas.fetchPlendorProgressSaga));
}

export function* fetchShoppingCartSaga({
  payload,
}: ReturnType<typeof actions.fetchShoppingCartRequest>): Saga {
  const { sharedCardData, needToUpdateAppliedCoupon, needToUpdateCrashlyticsUserData } =
    payload ?? {};
  const network = injectNetworkService();
  try {
    yield* put(startMeasureFlowPerformance('CartPage'));
    // The second argument makes room for the saga's own write: merging a shared bag counts as one,
    // plain reading as none.
    const isOutdated = network.writes.watch('cart', sharedCardData ? 1 : 0);
    // The bag and the coupon load side by side. When no coupon update is asked for, the spread
    // adds no key and only the bag is waited for.
    const first = yield* all({
      answer: sharedCardData
        ? call(network.mergeSharedShoppingCart, sharedCardData)
        : call(network.getShoppingCart),
      ...(needToUpdateAppliedCoupon && {
        coupon: awaitBriefly(injectSagas().getShoppingCartAppliedCouponSaga),
      }),
    });
    // The shopper may have changed the bag while its answer, or the coupon's, was on the way.
    const answer = isOutdated() ? yield* call(network.getShoppingCart) : first.answer;
    // Started ahead of the cleaning, so that delivery, promotions and recommendations need not
    // wait for the stock check.
    yield* startSideLoads(answer);

    const cartData = yield* sanitizeInvalidProductItems(answer);
    if (needToUpdateCrashlyticsUserData) tellCrashReporter(cartData.cart.id);
    yield* put(initCheckout({ cartId: cartData.cart.id }));
    yield* put(markFlowPerformanceMetricAsCompleted('shopping_cart_page_loaded'));
    yield* put(actions.fetchShoppingCartSuccess(cartData));
  } catch (error) {
    // Closes the measurement begun at the top, which a failed load would otherwise leave open.
    yield* put(cancelMeasureFlowPerformance('CartPage'));
    yield* put(actions.fetchShoppingCartFailure(error));
  }
}

export function* fetchShoppingCartInfoSaga(): Saga {
  try {
    const token = yield* select(selectShoppingCartToken);
    const info = yield* call(injectNetworkService().getCartInfo, token);
    if (info.cart?.id) tellCrashReporter(info.cart.id);
    yield* put(actions.fetchShoppingCartInfoSuccess(info));
  } catch (error) {
    yield* put(actions.fetchShoppingCartInfoFailure(error));
  }
}

/**
 * The caller gets the info as a return value, so a failed request throws here instead of becoming
 * a failure action. The token matters only while the store holds no info; otherwise the stored
 * info is returned without a request.
 */
export function* fetchShoppingCartInfoIfNeededSaga(cartToken?: string | null): Saga<ShortCartData> {
  const known = yield* select(selectShoppingCartShortRawData);
  if (known) return known;
  const info = yield* call(injectNetworkService().getCartInfo, cartToken);
  yield* put(actions.fetchShoppingCartInfoSuccess(info));
  return info;
}
