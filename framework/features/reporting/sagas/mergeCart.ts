/*
 * Reports the bag's lines again as add-to-cart events once a sign-in has succeeded. The events are
 * prepared while the sign-in is still running, and its outcome is buffered in a channel, so either
 * side may finish first. The bag comes from the store or, if it is not there, from the network. An
 * empty bag or a failed sign-in sends nothing, and an error goes to the analytics error logger
 * instead of the caller.
 */
import { actionChannel, call, put, select, take } from 'typed-redux-saga';

import { selectProductConfiguration } from '@framework/core/app/selectors';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { sendAnalyticsEvent } from '@framework/features/analytics/model/actions';
import type { NamedEvent } from '@framework/features/analytics/model/events';
import { prepareAnalyticsItemIdsFromArray } from '@framework/features/analytics/model/itemCategories';
import {
  createProductItemFromCartItem,
  getProductKey,
} from '@framework/features/analytics/model/items';
import { prepareCheckoutPriceList } from '@framework/features/analytics/model/payloads/checkout';
import { prepareDYAddToCartEventData } from '@framework/features/analytics/model/payloads/dynamicYield';
import {
  selectAnalyticsCurrency,
  selectItemListAttributesForProductsInContext,
} from '@framework/features/analytics/model/selectors';
import { userAuthFailure, userAuthSuccess } from '@framework/features/auth/model/actions';
import { prepareShoppingCartData } from '@framework/features/bag/model/items';
import {
  selectShoppingCartDynamicPromotions,
  selectShoppingCartTransformedData,
} from '@framework/features/bag/model/selectors';
import type { ShoppingCartTransformedData } from '@framework/features/bag/model/types';
import { injectNetworkService } from '@framework/services/inject';

/**
 * Prefers the stored bag. The fallback fetches the raw cart and transforms it for this report
 * alone: nothing is put in the store, so a second call would fetch again.
 */
function* readBag(currency: string): Saga<ShoppingCartTransformedData> {
  const stored = yield* select(selectShoppingCartTransformedData);
  if (stored) return stored;

  const dynamicPromotions = yield* select(selectShoppingCartDynamicPromotions);
  const shoppingCarRawData = yield* call(injectNetworkService().getShoppingCart);
  return prepareShoppingCartData(
    { shoppingCarRawData, userCurrency: currency, dynamicPromotions },
    yield* select(selectProductConfiguration),
  );
}

/**
 * Builds one 'Add to Cart' event per bag line and a single 'add_to_cart' for the whole bag, so
 * three lines give four events.
 */
function* prepareMergeEvents(): Saga<NamedEvent[]> {
  const currency = yield* select(selectAnalyticsCurrency);
  const attributes = yield* select(selectItemListAttributesForProductsInContext, 'cart');
  const pageData = yield* call(injectSagas().getCurrentPageDataSaga);
  const { items: lines, total } = yield* readBag(currency);
  // The empty list tells the caller that there is nothing to report, and spares it the wait for
  // the sign-in.
  if (lines.length === 0) return [];

  const cartTotal = total.price.finalAmount;
  // Every line event carries the total and the lines of the whole bag, next to its own product,
  // quantity and size.
  const lineEvents = lines.map(
    ({ currentProductVariantCode: productId, quantity, sizeItem }): NamedEvent => ({
      name: 'Add to Cart',
      data: prepareDYAddToCartEventData({
        productId,
        quantity,
        sizeItem,
        cartTotal,
        cartItems: lines,
      }),
    }),
  );
  // The items and itemSizeNames arrays both follow the order of the lines, so index 1 in each
  // means the second line. The category is taken from the first line only.
  const data = {
    currency,
    value: cartTotal,
    items: lines.map((product) =>
      createProductItemFromCartItem({
        product,
        currency,
        variantCode: product.currentProductVariantCode,
        listAttributes: attributes[getProductKey(product)],
      }),
    ),
    pageData,
    itemSizeNames: lines.map((line) => line.sizeItem?.attribute_name),
    e_price: prepareCheckoutPriceList(lines),
    e_item_category: lines[0]?.extension_attributes?.tag_manager_attributes?.category,
    item_ids: prepareAnalyticsItemIdsFromArray(lines.map((line) => line.currentProductCode)),
  };
  return [...lineEvents, { name: 'add_to_cart', data }];
}

/** Reports a guest's bag again under the customer she is signing in as. */
export function* sendMergeCartAnalyticsSaga(): Saga {
  // The sign-in may end before the bag has been read.
  const outcomes = yield* actionChannel([userAuthSuccess.type, userAuthFailure.type]);
  try {
    // This reads the bag before the sign-in's outcome is looked at, so the events are fixed by the
    // time that outcome is taken.
    const events = yield* prepareMergeEvents();
    if (events.length === 0) return;

    // Returns at once if the outcome is already buffered, otherwise waits for it.
    const outcome = yield* take(outcomes);
    // Finishes before the first event is put. If it throws, no event is sent and the error is
    // logged below.
    yield* call(injectSagas().fetchUserDetailsIfNeededSaga);
    if (!userAuthSuccess.match(outcome)) return;
    for (const event of events) yield* put(sendAnalyticsEvent(event));
  } catch (error) {
    yield* call(injectSagas().logAnalyticsErrorSaga, error);
  } finally {
    // Runs on early returns, errors and cancellation alike, so the channel does not go on
    // collecting sign-in outcomes.
    outcomes.close();
  }
}
