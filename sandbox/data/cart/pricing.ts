/*
 * Works out what a cart's lines cost and what comes off, afresh from its lines, coupon and
 * benefits on each call. unitPriceOf prices one piece, valueOf adds up the lines, and discountsOf
 * splits the reductions into rules and benefits, which netValueOf subtracts. Nothing here changes
 * the cart.
 */
import { priceOf } from '../catalogue/prices.ts';
import { findSellable } from '../catalogue/products.ts';
import { PROMOTIONS } from '../catalogue/promotions.ts';
import type { Cart, Line } from './carts.ts';
import { fromDinars, round, sum } from './money.ts';

/** In each full group of `size` pieces, one piece is `percent` cheaper: the cheapest there are. */
const MULTI_BUYS = [
  { ruleId: 301, size: 3, percent: 100 },
  { ruleId: 302, size: 2, percent: 20 },
];

export const isGoods = (line: Line) => !line.giftCard && !line.isFreeGift;

export function unitPriceOf(cart: Cart, line: Line) {
  if (line.giftCard) return line.giftCard.amount;
  const item = findSellable(line.sku);
  // A free gift, or a sku that is no longer sellable, adds nothing to the value of the cart.
  if (!item || line.isFreeGift) return 0;
  const { regular, final } = priceOf(item, cart.market);
  return cart.coupon?.isExclusive ? regular : final;
}

export const valueOf = (cart: Cart, lines = cart.lines) =>
  round(sum(lines.map((line) => unitPriceOf(cart, line) * line.quantity)), cart.market);

/**
 * The first match wins, so a product under both promotions counts towards rule 301 only.
 */
export function multiBuyOf(sku: string) {
  const product = findSellable(sku)?.product;
  const promotions = PROMOTIONS.filter(({ appliesTo }) => product && appliesTo(product));
  return MULTI_BUYS.find(({ ruleId }) => promotions.some(({ id }) => id === String(ruleId)));
}

function multiBuyDiscounts(cart: Cart) {
  if (cart.coupon?.isExclusive) return [];
  return MULTI_BUYS.flatMap((rule) => {
    const prices = cart.lines
      .filter((line) => isGoods(line) && multiBuyOf(line.sku) === rule)
      .flatMap((line) => Array<number>(line.quantity).fill(unitPriceOf(cart, line)))
      .sort((a, b) => a - b);
    // Without pieces the rule is left out; with too few for a full group it stays, with an amount
    // of 0.
    if (prices.length === 0) return [];
    // Seven pieces in groups of 3 make two full groups, so the two lowest prices of the ascending
    // list are reduced.
    const reduced = prices.slice(0, Math.floor(prices.length / rule.size));
    return { ruleId: rule.ruleId, amount: round((sum(reduced) * rule.percent) / 100, cart.market) };
  });
}

/** Promotions come off first, then the coupon, then the benefits. eGift cards are never reduced. */
export function discountsOf(cart: Cart) {
  const { coupon, market, offer, vouchers } = cart;
  const rules = multiBuyDiscounts(cart);
  // These are functions because the coupon joins `rules` later. With goods of 100 and 10 off by
  // promotion, a 10% coupon takes 9, and a 10% offer then takes 8.10 from the remaining 81.
  const ruleTotal = () => sum(rules.map(({ amount }) => amount));
  const remaining = () => valueOf(cart, cart.lines.filter(isGoods)) - ruleTotal();
  const share = (percent = 0) => round((remaining() * percent) / 100, market);

  if (coupon) rules.push({ ruleId: coupon.ruleId, amount: share(coupon.percent) });
  const benefits =
    share(offer?.percent) + fromDinars(sum(vouchers.map(({ dinars = 0 }) => dinars)), market);
  // Benefits stop at what the goods still cost, so a large voucher does not pay for eGift cards.
  return {
    rules,
    byRules: round(ruleTotal(), market),
    byBenefits: round(Math.min(benefits, remaining()), market),
  };
}

/** What the lines cost after every discount, before delivery and fees. */
export function netValueOf(cart: Cart) {
  const { byRules, byBenefits } = discountsOf(cart);
  return round(valueOf(cart) - byRules - byBenefits, cart.market);
}
