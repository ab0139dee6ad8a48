/*
 * Builds the Exponea events about products: cart updates, wishlist changes, and purchases as a
 * whole and per item. Each payload is assembled from shared parts, namely common data, category
 * data and product fields, with event-specific keys added after them. Purchase sagas receive the
 * common data from their caller, whereas the cart and wishlist sagas fetch it themselves.
 */
import { call } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';

import {
  basketFields,
  type ExponeaCommonData,
  listOf,
  productFields,
  withoutBrand,
} from '../model/payloads/exponea';
import type { EcommerceItem, PurchaseData } from '../model/types';
import { trackInExponea } from './sinks';

/**
 * Both detail routes share one page type. A route that is not listed gives undefined, so page_type
 * has no value for it.
 */
const PAGE_TYPES: Partial<Record<string, string>> = {
  productDetail: 'Product Details',
  giftCardDetails: 'Product Details',
  favourites: 'My Favourites',
  shoppingCart: 'My Bag',
};

const getCommonData = (screenName?: string) =>
  call(injectSagas().getExponeaAnalyticsCommonData, { screenName });
/**
 * listOf turns the item into the list attributes that the category saga expects.
 */
const getCategories = (item: EcommerceItem) =>
  call(injectSagas().getExponeaAnalyticsCategoriesCommonData, listOf(item));

export type CartUpdateAction = 'add' | 'remove' | 'empty';

interface CartUpdate {
  cartItem: EcommerceItem;
  cartItemSizeName?: string;
  action: CartUpdateAction;
  screenName?: string;
  /** The route's name. */
  screenOriginalName?: string;
}

export function* sendExponeaCartUpdateEvent({ cartItem: item, ...update }: CartUpdate): Saga {
  // The keys below the spreads come last, so they override a field of the same name from
  // productFields.
  yield* trackInExponea('cart_update', {
    ...(yield* getCommonData(update.screenName)),
    ...(yield* getCategories(item)),
    ...productFields(item),
    action: update.action,
    original_price: item.metadata.original_price,
    page_type: PAGE_TYPES[update.screenOriginalName ?? ''],
    // The reports expect the unit price here.
    total_price: item.price,
    total_quantity: item.quantity,
    variant_id: item.item_variant,
    size: update.cartItemSizeName,
  });
}

export function* sendExponeaWishlistToggleEvent({
  action,
  productItem,
  screenName,
}: {
  action: 'add' | 'remove';
  productItem: EcommerceItem;
  screenName?: string;
}): Saga {
  // Takes categories_path out of the category data, so wishlist events carry the remaining
  // category fields without it.
  const { categories_path: _, ...categories } = yield* getCategories(productItem);
  // Everything except 'add' is sent as a removal; the type allows only these two actions.
  yield* trackInExponea(action === 'add' ? 'add_to_wishlist' : 'remove_from_wishlist', {
    ...withoutBrand(yield* getCommonData(screenName)),
    ...categories,
    ...productFields(productItem),
  });
}

interface Purchase {
  commonData: ExponeaCommonData;
  eventData: PurchaseData;
}

/**
 * Used by the order event and the item events alike, so the same purchase_id links the items to
 * their order.
 */
const purchaseFields = ({ commonData, eventData }: Purchase) => ({
  ...commonData,
  PageType: 'purchase confirmation page',
  purchase_id: eventData.additionalData?.orderId,
  purchase_status: 'success',
});

export function* sendExponeaPurchaseEventSaga(purchase: Purchase): Saga {
  const { eventData: order } = purchase;
  // The net total is value minus tax: 120 with a tax of 20 gives 100, and a missing tax leaves the
  // value unchanged. An order without a coupon sends an empty voucher code.
  yield* trackInExponea('purchase', {
    ...purchaseFields(purchase),
    ...basketFields(order),
    payment_type: order.payment_type,
    purchase_source_type: 'app',
    shipping_city: order.additionalData?.shippingCity,
    shipping_cost: order.shipping,
    shipping_country: order.additionalData?.shippingCountry,
    shipping_type: order.shipping_tier,
    tax_value: order.tax,
    total_price_without_tax: (order.value ?? 0) - (order.tax ?? 0),
    voucher_code: order.coupon ?? '',
  });
}

export function* sendExponeaPurchaseItemEventSaga({
  cartItem: item,
  ...purchase
}: Purchase & { cartItem: EcommerceItem }): Saga {
  // Here total_price covers the whole line: a price of 20 with a quantity of 3 gives 60, where a
  // cart_update for the same item sends 20.
  yield* trackInExponea('purchase_item', {
    ...purchaseFields(purchase),
    ...(yield* getCategories(item)),
    ...productFields(item),
    purchase_source_name: 'app',
    quantity: item.quantity,
    total_price: item.price * item.quantity,
    variant_id: item.item_variant,
  });
}
