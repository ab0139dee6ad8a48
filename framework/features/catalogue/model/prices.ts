/*
 * Works out the price to show for a product or for one of its variants. A variant's own prices are
 * first laid over a copy of the record, so that both cases are then read in the same way.
 */
import { toAmount, toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import type { ProductRecord, ProductVariantRecord } from '@framework/services/api/catalogue.types';
import type { ProductPrice } from './types';

export const setVariantToProduct = (
  record: ProductRecord,
  variant: ProductVariantRecord,
): ProductRecord => ({
  ...record,
  price_range: record.price_range?.map((entry) => {
    // Ids are compared as text, so 1 matches '1'. A store for which the variant has no price keeps
    // the product's entry.
    const own = variant.price?.find(({ store_id }) => String(store_id) === String(entry.store_id));
    if (!own) return entry;
    // Each part falls back separately. If the product has 20 percent off, a variant without
    // `percent_off` keeps the 20, and one with 0 gets 0.
    const inherited = entry.maximum_price?.discount;
    // An explicit 0 means that this size sells at full price.
    const discount = {
      percent_off: own.discount?.percent_off ?? inherited?.percent_off ?? 0,
      amount_off: own.discount?.amount_off ?? inherited?.amount_off ?? 0,
    };
    return { ...entry, maximum_price: { prices: own.prices, discount } };
  }),
});

export function preparePrice(
  record: ProductRecord,
  variant: ProductVariantRecord | null | undefined,
  currency: string,
): ProductPrice {
  const priced = variant ? setVariantToProduct(record, variant) : record;
  // Only the first entry of the range is read. Its prices go by position: the first is the full
  // amount, the second the final one.
  const price = priced.price_range?.[0]?.maximum_price;
  return {
    amount: toAmount(price?.prices?.[0]?.amount),
    finalAmount: toAmount(price?.prices?.[1]?.amount),
    currency,
    percentOff: toFiniteNumber(price?.discount?.percent_off),
  };
}
