/*
 * Changes what a cart holds and keeps its lines consistent. Adding a line or changing a quantity
 * first builds a proposed list, which commit checks for quantity, stock and value before setLines
 * stores it, so a refusal leaves the cart's lines as they were. Removing a line and putInCart go
 * to setLines directly. Since setLines also rebuilds the free gifts, lines should be changed
 * through it and not assigned.
 */
import type { StockEntry } from '@framework/services/api/catalogue.types';

import { invalid, refuse } from '../../http/errors.ts';
import type { World } from '../../world/World.ts';
import { findProduct, findSellable } from '../catalogue/products.ts';
import { freeGiftWith } from '../catalogue/promotions.ts';
import { MAX_PER_ORDER, stockOf } from '../catalogue/stock.ts';
import { nextId, type Cart, type Line } from './carts.ts';
import { findGiftCardDesign, giftCardStock } from './giftCardDesigns.ts';
import { fromDinars, sum } from './money.ts';
import { isGoods, valueOf } from './pricing.ts';

export type NewLine = Omit<Line, 'id'>;

const MAX_ORDER_DINARS = 1000;

export function lineStockOf(world: World, line: NewLine): Required<StockEntry> {
  if (line.giftCard) return giftCardStock(findGiftCardDesign(line.sku));
  const item = findSellable(line.sku);
  const stock = item && stockOf(world, item);
  return {
    stock_status: stock?.status ?? 'out-of-stock',
    available_quantity: stock?.quantity ?? 0,
    max_sale_qty: MAX_PER_ORDER,
  };
}

/** Free gifts follow the products that earn them, and a coupon does not outlive the last line. */
export function setLines(world: World, cart: Cart, lines: Line[]) {
  const earned = lines.filter(isGoods).flatMap((line) => {
    const product = findProduct(line.productCode);
    return (product && freeGiftWith(product)?.code) ?? [];
  });
  // The set leaves one gift per code, however many products earn it. A gift already in the cart is
  // reused and so keeps its line id, which is why this reads cart.lines before the assignment
  // below.
  const gifts = [...new Set(earned)].map(
    (sku): Line =>
      cart.lines.find((line) => line.isFreeGift && line.sku === sku) ?? {
        id: nextId(world),
        productCode: sku,
        sku,
        quantity: 1,
        isFreeGift: true,
      },
  );
  cart.lines = [...lines.filter((line) => !line.isFreeGift), ...gifts];
  if (cart.lines.length === 0) cart.coupon = undefined;
}

/** A product joins the line that holds it already; every eGift card has a line of its own. */
export function withLine(world: World, lines: Line[], added: NewLine): Line[] {
  const same = added.giftCard
    ? undefined
    : lines.find((line) => isGoods(line) && line.sku === added.sku);
  if (!same) return [...lines, { ...added, id: nextId(world) }];
  return lines.map((line) =>
    line === same ? { ...line, quantity: line.quantity + added.quantity } : line,
  );
}

/** Takes the lines only if the shop can sell the `changed` one in its new quantity. */
function commit(world: World, cart: Cart, lines: Line[], changed: NewLine) {
  if (!Number.isInteger(changed.quantity) || changed.quantity < 1)
    invalid('The quantity is not a positive whole number');
  const stock = lineStockOf(world, changed);
  // `lines` holds the new quantity already. eGift cards of one design sit on separate lines, so
  // they are added up here: with a limit of 5, a sixth card is refused even as a new line.
  const wanted = sum(
    lines
      .filter((line) => !line.isFreeGift && line.sku === changed.sku)
      .map((line) => line.quantity),
  );
  if (wanted > stock.max_sale_qty)
    refuse(400, 'ERROR_CART_ITEM_PURCHASE_LIMIT', 'One order cannot hold that many');
  if (wanted > stock.available_quantity || stock.stock_status === 'out-of-stock') {
    refuse(400, 'ERROR_CART_ITEM_OUT_OF_STOCK', 'The quantity is not available');
  }
  // A cart that is over the limit may still shrink: with a limit of 1000, going from 1200 to 1100
  // passes, while going from 1100 to 1150 is refused.
  if (valueOf(cart, lines) > Math.max(valueOf(cart), fromDinars(MAX_ORDER_DINARS, cart.market))) {
    refuse(400, 'ERROR_ORDER_TOTAL_EXCEEDED', 'The order would pass the purchase limit');
  }
  setLines(world, cart, lines);
}

const without = (cart: Cart, removed?: Line) => cart.lines.filter((line) => line !== removed);

/**
 * The replaced line is taken out before the checks, so its pieces do not count against the new
 * one.
 */
export function addLine(world: World, cart: Cart, added: NewLine, replaced?: Line) {
  commit(world, cart, withLine(world, without(cart, replaced), added), added);
}

export function setQuantity(world: World, cart: Cart, line: Line, quantity: number) {
  // A copy, so the cart's own line keeps its old quantity if commit refuses.
  const changed = { ...line, quantity };
  commit(
    world,
    cart,
    cart.lines.map((each) => (each === line ? changed : each)),
    changed,
  );
}

export function removeLine(world: World, cart: Cart, line: Line) {
  setLines(world, cart, without(cart, line));
}

/**
 * Free gifts are not found by id, so a caller that looks lines up here cannot change or remove
 * them.
 */
export const lineOf = (cart: Cart, id: unknown) =>
  cart.lines.find((line) => line.id === Number(id) && !line.isFreeGift) ??
  refuse(404, 'ERROR_CART_ITEM_NOT_FOUND', 'The cart has no such line');

/** Checks nothing, so a test can seed too many pieces or a size that is no longer made. */
export function putInCart(world: World, cart: Cart, sku: string, quantity = 1) {
  // A sku that findProduct does not know loses its last hyphen and what follows: 'AB-12-M' gives
  // 'AB-12'.
  const productCode = findProduct(sku)?.code ?? sku.slice(0, sku.lastIndexOf('-'));
  setLines(world, cart, withLine(world, cart.lines, { productCode, sku, quantity }));
}
