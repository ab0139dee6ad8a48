/*
 * Combines line values, discounts, shipping, fees and credits into the totals of a cart. The grand
 * total is the net value plus shipping and surcharge; credits do not change it and lower only what
 * is payable. totalsOf gives these figures both as segments and as separate fields.
 */
import type { CartTotals, EGiftTotals } from '@framework/services/api/cart.types';

import { findProduct } from '../catalogue/products.ts';
import { checkoutOf } from '../checkout/state.ts';
import type { Cart, Line } from './carts.ts';
import { round, sum, withoutTax } from './money.ts';
import { discountsOf, netValueOf, valueOf } from './pricing.ts';
import { shippingChargeOf } from './shipping.ts';

export function productTypeOf(line: Line) {
  if (line.giftCard) return 'virtual';
  return line.isFreeGift || findProduct(line.productCode)?.isSimple ? 'simple' : 'configurable';
}

export const grandTotalOf = (cart: Cart) =>
  round(netValueOf(cart) + shippingChargeOf(cart) + cart.surcharge, cart.market);

export const creditOf = (cart: Cart) => round(sum(Object.values(cart.credits)), cart.market);

/** What is left for the payment method. */
export const payableOf = (cart: Cart) =>
  round(Math.max(0, grandTotalOf(cart) - creditOf(cart)), cart.market);

function giftCardTotalsOf(cart: Cart): EGiftTotals {
  const { giftCard } = checkoutOf(cart);
  const redeemed = cart.credits.hps_payment;
  // Without a gift card at checkout, or with nothing redeemed from it, the totals get no eGift
  // fields.
  if (!giftCard || !redeemed) return {};
  return {
    hps_redeemed_amount: redeemed,
    hps_current_balance: round(giftCard.balance - redeemed, cart.market),
    hps_payable_balance: payableOf(cart),
  };
}

export function totalsOf(cart: Cart): CartTotals {
  const { byRules, byBenefits } = discountsOf(cart);
  const subtotal = valueOf(cart);
  const shipping = shippingChargeOf(cart);
  const grandTotal = grandTotalOf(cart);
  // Reductions are negative, and spreading false adds nothing, so discounts and surcharge appear
  // only when above zero. With a grand total of 30 and credits of 10, balance_payable is 20.
  const segments = {
    subtotal,
    shipping,
    ...(byRules > 0 && { discount: -byRules }),
    ...(byBenefits > 0 && { voucher_discount: -byBenefits }),
    ...(cart.surcharge > 0 && { surcharge: cart.surcharge }),
    grand_total: grandTotal,
    ...cart.credits,
    ...(Object.keys(cart.credits).length > 0 && { balance_payable: payableOf(cart) }),
  };
  // A shipping charge or discount of 0 becomes null, as -0 is falsy too. discount_amount covers
  // promotions and the coupon; benefits appear only in their segment.
  return {
    ...giftCardTotalsOf(cart),
    items_quantity: sum(cart.lines.map((line) => line.quantity)),
    base_grand_total: grandTotal,
    subtotal: withoutTax(subtotal, cart.market),
    subtotal_incl_tax: subtotal,
    shipping_incl_tax: shipping || null,
    discount_amount: -byRules || null,
    // Always present, as the app lays new totals over the old ones.
    coupon_code: cart.coupon?.code ?? '',
    total_segments: Object.entries(segments).map(([code, value]) => ({ code, value })),
    items: cart.lines.map((line) => ({
      item_id: line.id,
      quantity: line.quantity,
      product_type: productTypeOf(line),
    })),
  };
}
