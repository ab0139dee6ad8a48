/*
 * Builds the payloads for product pages, listings, wishlist additions and swatches. Apart from
 * swatches, the product is first converted to an analytics item, from which prices and ids are
 * taken. adPlatformFields gives the flat fields of the Snapchat payloads, for bag lines as well.
 */
import type { PlpProduct } from '@framework/features/catalogue/model/types';

import { prepareProductItemCategoriesList } from '../itemCategories';
import {
  ANALYTICS_DEFAULT_BRAND,
  type AnalyticsPdpProduct,
  createProductItemFromPdpProduct,
  createProductItemFromPlpProduct,
  type ItemInput,
  listFields,
} from '../items';
import type { EcommerceItem, PageData } from '../types';

type PdpInput = ItemInput<AnalyticsPdpProduct>;

/**
 * item_ids holds a single id here, despite the plural name, and a missing category becomes an
 * empty text.
 */
export const adPlatformFields = (item: EcommerceItem) => ({
  item_ids: item.item_id,
  e_price: item.price,
  e_item_category: item.item_category ?? '',
});

export function preparePdpGenericEventData(input: PdpInput) {
  const item = createProductItemFromPdpProduct(input);
  return { currency: input.currency, value: item.price, items: [item] };
}

export const preparePdpSnapchatEventData = (input: PdpInput) => ({
  ...preparePdpGenericEventData(input),
  ...adPlatformFields(createProductItemFromPdpProduct(input)),
});

/**
 * Reports the item's fields flat instead of in an items list, copying only the ones named here.
 */
export function preparePdpReadMoreEventData({
  points_earned,
  first_time_transaction,
  ...input
}: PdpInput & { points_earned?: number | string; first_time_transaction: string }) {
  const { item_name, item_id, item_variant, item_category, item_brand, price, quantity } =
    createProductItemFromPdpProduct(input);
  return {
    points_earned,
    item_name,
    item_id,
    item_variant,
    item_category,
    item_brand,
    price,
    quantity,
    first_time_transaction,
  };
}

export const preparePlpGenericEventData = ({
  product,
  currency,
  listAttributes,
}: ItemInput<PlpProduct>) => ({
  currency,
  ...listFields(listAttributes),
  items: [createProductItemFromPlpProduct(product, listAttributes)],
});

export function preparePlpAddToWishlistEventData({
  pageData,
  ...input
}: ItemInput<PlpProduct> & { pageData: PageData }) {
  const data = preparePlpGenericEventData(input);
  // The price is read from the item just built, so it matches the one in the list. Neither
  // itemSizeNames nor pageData reaches Firebase, as its payload filter drops both.
  return { value: data.items[0]?.price, itemSizeNames: [], ...data, pageData };
}

/**
 * An empty name or brand in the attributes falls back just like a missing one. The category is the
 * last entry of the prepared list, or undefined when that list is empty.
 */
export const prepareSwatchesItemEventData = ({
  productCode,
  name,
  tagManagerAttributes: attributes,
}: Pick<PlpProduct, 'productCode' | 'name' | 'tagManagerAttributes'>) => ({
  item_id: productCode,
  item_name: attributes?.name || name,
  item_brand: attributes?.brand || ANALYTICS_DEFAULT_BRAND,
  item_category: prepareProductItemCategoriesList(attributes?.category).at(-1),
});
