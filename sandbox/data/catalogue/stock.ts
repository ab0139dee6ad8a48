/*
 * Tracks how many of each sellable code a world holds. Levels are kept per variant, or per product
 * when it is simple; the stock of a product with sizes is summed on demand and not stored. Seeds
 * give the starting levels, setStock replaces them, and codes without a level fall back to a usual
 * quantity.
 */
import type { StockEntry, StockStatus } from '@framework/services/api/catalogue.types';

import { lazyState } from '../../world/lazyState.ts';
import type { World } from '../../world/World.ts';
import { EXAMPLE } from './examples.ts';
import { findSellable, type Sellable } from './products.ts';

/**
 * Reported with every stock entry, however few pieces are left.
 */
export const MAX_PER_ORDER = 10;
const USUAL_QUANTITY = 25;

interface Stock {
  quantity: number;
  status: StockStatus;
}

/**
 * Without an explicit status, anything above zero is in stock.
 */
const stock = (quantity: number, status?: StockStatus): Stock => ({
  quantity,
  status: status ?? (quantity > 0 ? 'in-stock' : 'out-of-stock'),
});

/**
 * A product code covers all of its variants. Where two seeds reach the same variant, the later one
 * wins. Each code must exist in the catalogue, or skusOf throws when the levels are built.
 */
const SEEDED: [code: string, Stock][] = [
  [`${EXAMPLE.bra}-36D`, stock(0)],
  [`${EXAMPLE.bra}-32A`, stock(1, 'low-stock')],
  [`${EXAMPLE.twoSeasons}-34B-S25`, stock(0)],
  [`${EXAMPLE.partlySoldOut}-XS`, stock(0)],
  [`${EXAMPLE.partlySoldOut}-L`, stock(3)],
  [`${EXAMPLE.partlySoldOut}-XL`, stock(1, 'low-stock')],
  [EXAMPLE.soldOut, stock(0)],
  ['HB110-BLK', stock(0)],
  [EXAMPLE.soldOutSimple, stock(0)],
];

/** Carried by every bra, and in stock in none. */
export const SOLD_OUT_BRA_SIZE = '40DD';

function skusOf(code: string) {
  const found = findSellable(code);
  if (!found) throw new Error(`No product or variant has the code ${code}`);
  const { product, variant } = found;
  // Yields just the codes that stockOf looks up, so a product with sizes becomes its variants'
  // codes.
  return variant || product.isSimple ? [code] : product.variants.map((each) => each.code);
}

const levelsOf = lazyState(
  () =>
    new Map(SEEDED.flatMap(([code, level]) => skusOf(code).map((sku) => [sku, level] as const))),
);

/** For one variant, or for every size of a product. */
export function setStock(world: World, code: string, quantity: number, status?: StockStatus) {
  // Puts in a new object and leaves the old one untouched, because seeded variants share a single
  // Stock object.
  for (const sku of skusOf(code)) levelsOf(world).set(sku, stock(quantity, status));
}

/** Of the variant, or of the product as a whole when there is none. */
export function stockOf(world: World, { product, variant }: Sellable): Stock {
  if (variant || product.isSimple) {
    const usual = variant?.size.name.en === SOLD_OUT_BRA_SIZE ? 0 : USUAL_QUANTITY;
    // A stored level beats the usual one, so setStock can bring even a 40DD into stock.
    return levelsOf(world).get((variant ?? product).code) ?? stock(usual);
  }
  // Recurses one level only, since each call now passes a variant.
  const sizes = product.variants.map((each) => stockOf(world, { product, variant: each }));
  const sellable = sizes.filter(({ status }) => status === 'in-stock');
  // Sizes in stock with 25, 25 and 3, beside one at 0, give 53. If nothing counts, the sum is 0
  // and the product is out of stock.
  return stock(sellable.reduce((sum, { quantity }) => sum + quantity, 0));
}

export const isInStock = (world: World, item: Sellable) =>
  stockOf(world, item).status === 'in-stock';

export function stockEntries(world: World, item: Sellable): StockEntry[] {
  const { quantity, status } = stockOf(world, item);
  return [{ stock_status: status, available_quantity: quantity, max_sale_qty: MAX_PER_ORDER }];
}
