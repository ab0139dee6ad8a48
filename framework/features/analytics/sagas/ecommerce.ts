/*
 * Routes shop events to their handlers by name and holds the handlers for list views, item
 * selection, item views and wishlist additions. The cart and checkout handlers are reached through
 * the saga registry. Handlers here combine the shared ecommerce log with extra events for Dynamic
 * Yield or Exponea, and several of them wait for the log before sending the rest.
 */
import { all, call } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';

import type { EcommerceEventName, EventOf, NamedEvent } from '../model/events';
import { listOf, productFields } from '../model/payloads/exponea';
import { logEcommerceEvent, trackInExponea } from './sinks';

export function* ecommerceEventsSaga(event: NamedEvent): Saga {
  const sagas = injectSagas();
  // A name without a case falls through and nothing is sent, so a new event name needs a case here
  // as well as a handler in the registry.
  switch (event.name) {
    case 'view_item_list':
      return yield* call(sagas.viewItemListEventHandlerSaga, event);
    case 'select_item':
      return yield* call(sagas.selectItemEventHandlerSaga, event);
    case 'view_item':
      return yield* call(sagas.viewItemEventHandlerSaga, event);
    case 'add_to_wishlist':
      return yield* call(sagas.addToWishlistEventHandlerSaga, event);
    case 'add_to_cart':
      return yield* call(sagas.addToCartEventHandlerSaga, event);
    case 'remove_from_cart':
      return yield* call(sagas.removeFromCartEventHandlerSaga, event);
    case 'view_cart':
      return yield* call(sagas.viewCartEventHandlerSaga, event);
    case 'begin_checkout':
      return yield* call(sagas.genericEcommerceEventHandlerSaga, event);
    case 'add_shipping_info':
      return yield* call(sagas.addShippingInfoEventHandlerSaga, event);
    case 'add_payment_info':
      return yield* call(sagas.addPaymentInfoEventHandlerSaga, event);
    case 'purchase':
      return yield* call(sagas.purchaseEventHandlerSaga, event);
  }
}

export function* genericEcommerceEventHandlerSaga(event: EventOf<EcommerceEventName>): Saga {
  yield* logEcommerceEvent(event);
}

/**
 * List views need nothing beyond the log, yet having their own name lets the registry entry be
 * replaced without touching the generic handler.
 */
export { genericEcommerceEventHandlerSaga as viewItemListEventHandlerSaga };

export function* selectItemEventHandlerSaga(event: EventOf<'select_item'>): Saga {
  const { isDyProduct, items } = event.data;
  yield* logEcommerceEvent(event);
  // Only recommended products produce the click event. It takes the SKU of the first item, and
  // with an empty list productId is undefined.
  if (isDyProduct)
    yield* call(injectSagas().sendDyEventSaga, 'Product Recommendations Click Event', {
      productId: items[0]?.metadata.sku,
    });
}

export function* viewItemEventHandlerSaga(event: EventOf<'view_item'>): Saga {
  const sagas = injectSagas();
  // Runs before the item check, so an event with an empty item list still reaches this handler and
  // only the Exponea part is skipped.
  yield* call(sagas.commonSnapEventHandlerSaga, event);

  const [item] = event.data.items;
  if (!item) return;
  // The spreads are evaluated from top to bottom, so common data is fetched before the categories,
  // and on a shared key the later entry wins.
  yield* trackInExponea('view_item', {
    ...(yield* call(sagas.getExponeaAnalyticsCommonData, {
      screenName: event.data.pageData?.trackingScreenName,
    })),
    ...(yield* call(sagas.getExponeaAnalyticsCategoriesCommonData, listOf(item))),
    ...productFields(item),
    original_price: item.metadata.original_price,
  });
}

export function* addToWishlistEventHandlerSaga(event: EventOf<'add_to_wishlist'>): Saga {
  const sagas = injectSagas();
  const { items, itemSizeNames, pageData } = event.data;
  yield* logEcommerceEvent(event);
  // flatMap puts two effects per item into one flat list, so two items give four parallel calls.
  // Sizes are matched by position: itemSizeNames[1] belongs to items[1], and a missing entry
  // leaves size undefined.
  yield* all(
    items.flatMap((productItem, index) => [
      call(sagas.sendDyEventSaga, 'Add to Wishlist', {
        dyType: 'add-to-wishlist-v1',
        productId: productItem.metadata.sku,
        size: itemSizeNames?.[index],
      }),
      call(sagas.sendExponeaWishlistToggleEvent, {
        action: 'add' as const,
        productItem,
        screenName: pageData?.trackingScreenName,
      }),
    ]),
  );
}
