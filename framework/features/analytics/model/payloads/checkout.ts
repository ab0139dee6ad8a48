/*
 * Builds the payloads for checkout and purchase, in a general ecommerce form and in one for
 * Snapchat. prepareCheckoutGenericEventData is the shared core: it turns the lines into items and
 * derives the product and category ids, and both purchase payloads draw on it. Totals, discounts
 * and shipping come from the caller and are not worked out again from the lines.
 */
import type { CartItem } from '@framework/features/bag/model/types';

import { prepareAnalyticsItemCategoryIds, prepareAnalyticsItemIds } from '../itemCategories';
import { getProductKey, sumOf } from '../items';
import type { CartItemsCategories, PageData, PurchaseData } from '../types';
import { itemsOf, type LinesInput } from './bag';
import { preparePriceList } from './search';

interface CheckoutInput extends LinesInput {
  total?: number;
  couponCode?: string | null;
  categoriesList?: CartItemsCategories;
}

/**
 * One final amount per line, in the order of the lines; the quantity is not applied here.
 */
export const prepareCheckoutPriceList = (lines: CartItem[]) =>
  preparePriceList(lines.map(({ price }) => price.finalAmount));

export function prepareCheckoutGenericEventData(input: CheckoutInput) {
  const items = itemsOf(input);
  // A line's own categorisation wins; if it is missing or empty, the list stored under the product
  // key is used, and failing that an empty one. Keeping the empty entries leaves this array
  // parallel to the items.
  const categorisations = input.products.map((line) =>
    line.categorisation?.length
      ? line.categorisation
      : (input.categoriesList?.[getProductKey(line)] ?? []),
  );
  return {
    currency: input.currency,
    value: input.total,
    coupon: input.couponCode,
    item_ids: prepareAnalyticsItemIds(items),
    item_category_ids: prepareAnalyticsItemCategoryIds(items, categorisations),
    items,
  };
}

/**
 * An order without gift cards, even an empty one, gives 'No', and a mixed order gives 'partial'.
 * If all lines are cards, one that is not a top-up is enough to make the result 'full'.
 */
export function getAnalyticsEGiftOrderType(
  lines: Pick<CartItem, 'productType' | 'currentProductVariantCode'>[],
) {
  const cards = lines.filter(({ productType }) => productType === 'giftCard');
  if (cards.length === 0) return 'No';
  if (cards.length < lines.length) return 'partial';
  return cards.every((card) => card.currentProductVariantCode === 'giftcard_topup')
    ? 'topup'
    : 'full';
}

interface PurchaseInput extends CheckoutInput {
  transactionId?: string;
  totalDiscount: number;
  shippingPrice: number;
  shippingTier?: string;
  payment_type: string;
  taxAmount?: number;
  firstTimeTransaction?: string;
  additionalData: PurchaseData['additionalData'];
  pageData: PageData;
  eGiftOrderType: string;
  eGiftPaidAmount: number | string;
  couponValue: number;
}

/**
 * isEgiftCard carries the order type as text, not a boolean.
 */
export const preparePurchaseEventData = (input: PurchaseInput) => ({
  transaction_id: input.transactionId,
  total_discount: input.totalDiscount,
  shipping: input.shippingPrice,
  shipping_tier: input.shippingTier,
  payment_type: input.payment_type,
  tax: input.taxAmount,
  first_time_transaction: input.firstTimeTransaction,
  additionalData: input.additionalData,
  pageData: input.pageData,
  isEgiftCard: input.eGiftOrderType,
  redeem_egift_card_value: input.eGiftPaidAmount,
  coupon_value: input.couponValue,
  ...prepareCheckoutGenericEventData(input),
});

interface SnapPurchaseInput extends CheckoutInput {
  transactionId?: string;
  currentCountryThreeCharAbbreviation: string | null;
  currentLanguage: string | null;
}

/**
 * The items are built only to derive the ids and are not sent. e_number_items counts pieces: two
 * lines with quantities 2 and 3 report 5.
 */
export function preparePurchaseSnapchatEventData(input: SnapPurchaseInput) {
  const { item_ids, item_category_ids } = prepareCheckoutGenericEventData(input);
  return {
    item_ids,
    e_price: prepareCheckoutPriceList(input.products),
    currency: input.currency,
    item_category_ids,
    transaction_id: input.transactionId,
    value: input.total,
    e_number_items: sumOf(input.products, ({ quantity }) => quantity),
    event_country: input.currentCountryThreeCharAbbreviation,
    event_language: input.currentLanguage,
  };
}
