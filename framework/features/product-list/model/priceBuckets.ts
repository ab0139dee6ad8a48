/*
 * Gathers the prices of a facet into ranges of equal width and counts the products in each.
 * getGranularity tells from the settings whether ranges are wanted; preparePriceBuckets then
 * counts in one pass over ascending prices and has describeBucket write the ids and titles. The id
 * is also the option's value and holds the bounds that a request needs.
 */
import type { FacetTitle, SearchFacetOption } from '@framework/services/api/catalogue.types';
import { injectLocaleService } from '@framework/services/inject';
import { transformPriceString } from '@framework/ui/utils/price';

import type { ProductFilterOption } from './types';

export interface Money {
  currency: string;
  digitsAfterDot: number;
}

/** How wide the price ranges are; nothing for a plain list of values. */
export function getGranularity(facetTitle?: FacetTitle) {
  // A missing setting becomes NaN, which fails the test below. So does 0, with which the counting
  // loop would never advance.
  const granularity = Number(facetTitle?.widget?.config?.granularity);
  return facetTitle?.widget?.type === 'range_checkbox' && granularity > 0 ? granularity : undefined;
}

function describeBucket(from: number, to: number, { currency, digitsAfterDot }: Money) {
  const { t } = injectLocaleService();
  const write = (price: number) => transformPriceString({ price, digitsAfterDot });
  // The first range has no lower bound, so it also holds a price of 0.
  if (from === 0) {
    return {
      id: `[lte]${to}`,
      title: t('productFilters.priceUnder', { currency, price: write(to) }),
    };
  }
  return {
    id: `[gt]${from},[lte]${to}`,
    title: t('productFilters.priceBetween', {
      currency,
      firstPrice: write(from),
      secondPrice: write(to),
    }),
  };
}

/** The buckets that hold a price, ascending. What is not a number counts towards the last. */
export function preparePriceBuckets(
  options: SearchFacetOption[],
  granularity: number,
  money: Money,
): ProductFilterOption[] {
  const prices = options.map(({ value, quantity }) => ({ price: Number(value), quantity }));
  const numbers = prices
    .filter(({ price }) => Number.isFinite(price))
    .sort((a, b) => a.price - b.price);
  const others = prices.filter(({ price }) => !Number.isFinite(price));

  const counts = new Map<number, number>();
  let from = 0;
  for (const { price, quantity } of [...numbers, ...others]) {
    // The lower bound only moves up, which is why the prices must be sorted. With a width of 10, a
    // price of 10 stays in the range from 0, 12 moves on to 10 and 35 to 30; the empty range from
    // 20 gets no entry.
    while (Number.isFinite(price) && from + granularity < price) from += granularity;
    counts.set(from, (counts.get(from) ?? 0) + (quantity ?? 0));
  }
  // A Map keeps the order of insertion, so the buckets come out ascending.
  return [...counts].map(([lowerBound, productCount]) => {
    const { id, title } = describeBucket(lowerBound, lowerBound + granularity, money);
    return { id, title, value: id, productCount };
  });
}
