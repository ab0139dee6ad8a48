/*
 * Passes changes of the bag on to the tracking services. Adding goes through the Snap handler,
 * removing through a Dynamic Yield event and the ecommerce log, and both end with one Exponea
 * update per item. The separate 'Add to Cart' handler serves Dynamic Yield and needs the bag's
 * total and lines, which it fetches if the event lacks them. Where the Dynamic Yield cart is
 * synced, that follows the event itself.
 */
import { all, call, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectShoppingCartTransformedData } from '@framework/features/bag/model/selectors';
import type { CartItem } from '@framework/features/bag/model/types';

import type { EventOf } from '../model/events';
import {
  prepareDYAnalyticsCartItemFromShoppingCartItem,
  prepareDYAnalyticsPrice,
  toDyCartLine,
} from '../model/payloads/dynamicYield';
import { selectAnalyticsCurrency } from '../model/selectors';
import type { DyCartLine, EcommerceData, EcommerceItem } from '../model/types';
import type { CartUpdateAction } from './exponeaShopping';
import { logEcommerceEvent, syncDyCart } from './sinks';

/**
 * Sizes are matched to items by index, so both lists must keep the same order. The updates run in
 * parallel.
 */
const sendCartUpdates = (
  { items, itemSizeNames, pageData }: EcommerceData,
  actionOf: (item: EcommerceItem) => CartUpdateAction,
) =>
  all(
    items.map((cartItem, index) =>
      call(injectSagas().sendExponeaCartUpdateEvent, {
        cartItem,
        cartItemSizeName: itemSizeNames?.[index],
        action: actionOf(cartItem),
        screenName: pageData?.trackingScreenName,
        screenOriginalName: pageData?.name,
      }),
    ),
  );

export function* addToCartEventHandlerSaga(event: EventOf<'add_to_cart'>): Saga {
  yield* call(injectSagas().commonSnapEventHandlerSaga, event);
  yield* sendCartUpdates(event.data, () => 'add');
}

/**
 * Works whether or not the bag still shows the removed item: `every` is true for no lines, and a
 * single line of 2 passes when 2 are removed, but a line of 3 or another product does not.
 */
const isEmptyWithout = (lines: CartItem[], item: EcommerceItem) =>
  lines.every(
    (line) =>
      line.currentProductCode === item.item_id &&
      line.currentProductVariantCode === item.item_variant &&
      line.quantity <= item.quantity,
  );

export function* removeFromCartEventHandlerSaga(event: EventOf<'remove_from_cart'>): Saga {
  const { items, value, currency, itemSizeNames } = event.data;
  yield* call(injectSagas().sendDyEventSaga, 'Remove from Cart', {
    dyType: 'remove-from-cart-v1',
    value: prepareDYAnalyticsPrice(value),
    currency,
    productId: items[0]?.metadata.sku,
    quantity: items[0]?.quantity,
    size: itemSizeNames?.[0],
  });
  yield* logEcommerceEvent(event);

  const lines = (yield* select(selectShoppingCartTransformedData))?.items;
  yield* syncDyCart(currency, lines?.map(prepareDYAnalyticsCartItemFromShoppingCartItem) ?? []);
  // With several items removed, only the last can report 'empty'; without cart data each one does.
  yield* sendCartUpdates(event.data, (item) =>
    !lines || (item === items.at(-1) && isEmptyWithout(lines, item)) ? 'empty' : 'remove',
  );
}

function* readShortBag(): Saga<{ value: number; cart: DyCartLine[] }> {
  const { cart, totals } = yield* call(injectSagas().fetchShoppingCartInfoIfNeededSaga);
  return {
    value: prepareDYAnalyticsPrice(totals.base_grand_total),
    cart: (cart.items ?? []).map(({ sku, quantity = 1, price }) =>
      toDyCartLine(sku, quantity, price),
    ),
  };
}

export function* dyAddToCartEventHandlerSaga({ name, data }: EventOf<'Add to Cart'>): Saga {
  const { productId, quantity, size } = data;
  // Total and lines are taken as a pair from one source. A total of 0 also leads to the fetch.
  const { value, cart } =
    data.value && data.cart ? { value: data.value, cart: data.cart } : yield* readShortBag();
  const currency = yield* select(selectAnalyticsCurrency);
  yield* call(injectSagas().sendDyEventSaga, name, {
    dyType: 'add-to-cart-v1',
    value,
    currency,
    productId,
    quantity,
    size,
    cart,
  });
  yield* syncDyCart(currency, cart);
}
