/*
 * Builds the analytics payloads for bag lines, singly or as a whole bag. Lines are first turned
 * into analytics items, and most values are then worked out from those items. The checkout and
 * plendor payloads reuse itemsOf and LinesInput, so a change to either reaches them too.
 */
import type { CartItem } from '@framework/features/bag/model/types';

import { prepareAnalyticsItemIds, prepareAnalyticsItemIdsFromArray } from '../itemCategories';
import {
  createProductItemFromCartItem,
  type ItemInput,
  listFields,
  prepareCartItemsForAnalytics,
  sumOf,
} from '../items';
import type { CheckoutData, ItemListAttributes, PageData } from '../types';
import { adPlatformFields } from './product';

export interface LinesInput {
  products: CartItem[];
  currency: string;
  /** In the order of the products. */
  listAttributesArray?: ItemListAttributes[];
}

export const itemsOf = ({ currency, products, listAttributesArray }: LinesInput) =>
  prepareCartItemsForAnalytics(currency, products, listAttributesArray);

export function prepareCartGenericEventData(input: ItemInput<CartItem>) {
  const item = createProductItemFromCartItem(input);
  // The value covers the whole line: a price of 5 and a quantity of 3 give 15.
  return { currency: input.currency, value: item.price * item.quantity, items: [item] };
}

export const prepareCartGenericSnapchatEventData = (input: ItemInput<CartItem>) => ({
  ...prepareCartGenericEventData(input),
  ...adPlatformFields(createProductItemFromCartItem(input)),
});

/**
 * isDyProduct is taken out of the input, so the item builder does not receive it, and is reported
 * beside the items.
 */
export const prepareCartSelectItemEventData = ({
  isDyProduct,
  ...input
}: ItemInput<CartItem> & { isDyProduct?: boolean }) => ({
  ...listFields(input.listAttributes),
  isDyProduct,
  ...prepareCartGenericEventData(input),
});

export function prepareCartBulkEventData(input: LinesInput) {
  const items = itemsOf(input);
  return {
    currency: input.currency,
    value: sumOf(items, (item) => item.price * item.quantity),
    items,
  };
}

/**
 * The value is the total handed in, not a sum over the items as in prepareCartBulkEventData, and
 * is undefined when no total is given.
 */
export function prepareViewCartEventData({
  total,
  pageData,
  checkoutData,
  ...input
}: LinesInput & { total?: number; pageData: PageData; checkoutData: CheckoutData }) {
  const items = itemsOf(input);
  return {
    currency: input.currency,
    value: total,
    items,
    item_ids: prepareAnalyticsItemIds(items),
    pageData,
    checkoutData,
  };
}

/**
 * Reads the product codes straight from the lines without building items, so no prices or list
 * attributes are needed.
 */
export const prepareSuperCategoryGenericEventData = ({
  products = [],
  currency,
}: {
  products?: CartItem[];
  currency: string;
}) => ({
  currency,
  item_ids: prepareAnalyticsItemIdsFromArray(products.map((line) => line.currentProductCode)),
  buttonName: 'superCategory',
});
