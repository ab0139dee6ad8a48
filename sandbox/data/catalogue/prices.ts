import type { Market } from '../markets.ts';
import type { Sellable } from './products.ts';

/** Shelf prices are round: quarters of a dinar, whole units elsewhere. */
function shelfPrice(dinars: number, market: Market) {
  const step = market.rate === 1 ? 0.25 : 1;
  return Math.round((dinars * market.rate) / step) * step;
}

export function priceOf({ product, variant }: Sellable, market: Market) {
  const isExempt = variant && product.style.fullPriceSizes?.includes(variant.size.name.en);
  const percentOff = isExempt ? 0 : product.percentOff;
  return {
    regular: shelfPrice(product.style.price, market),
    final: shelfPrice(product.style.price * (1 - percentOff / 100), market),
    percentOff,
  };
}
