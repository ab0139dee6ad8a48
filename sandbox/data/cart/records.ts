/*
 * Builds the cart answer in two sizes: short lines with name, price and picture, or the same lines
 * with product and variant records added. Both go through cartRecord, which sets the rule ids,
 * discounts and benefit codes and then hands the record to withCheckout. Both carry the same
 * totals. Prices and discounts come from the pricing code at the time of the call, as the cart
 * itself holds none.
 */
import type { CartData, CartLine, CartRecord } from '@framework/services/api/cart.types';

import { pictureUrl } from '../catalogue/pictures.ts';
import { findProduct, findSellable } from '../catalogue/products.ts';
import { productRecordWithColours, variantRecord } from '../catalogue/records.ts';
import type { Viewer } from '../catalogue/viewer.ts';
import { withCheckout } from '../checkout/records.ts';
import type { Cart, Line } from './carts.ts';
import { findGiftCardDesign, giftCardRecord } from './giftCardDesigns.ts';
import { discountsOf, unitPriceOf } from './pricing.ts';
import { productShippingMethodsOf } from './shipping.ts';
import { productTypeOf, totalsOf } from './totals.ts';

/** A size that has left the catalogue gives a line without a variant. */
function detailsOf(
  line: Line,
  viewer: Viewer,
): Pick<CartLine, 'ordered_product' | 'ordered_variant'> {
  // Designs are tried first, since the code of an eGift line names a design; such a line gets no
  // variant.
  const design = findGiftCardDesign(line.productCode);
  if (design) return { ordered_product: giftCardRecord(design, viewer) };
  const product = findProduct(line.productCode);
  // Both records are left out then, and only the short record describes the line.
  if (!product) return {};
  const variant = findSellable(line.sku)?.variant;
  return {
    ordered_product: {
      ...productRecordWithColours(product, viewer),
      shipping_methods: productShippingMethodsOf(product, viewer.language),
    },
    ordered_variant: variant && variantRecord(product, variant, viewer),
  };
}

function shortLineRecord(cart: Cart, line: Line, viewer: Viewer): CartLine {
  const design = findGiftCardDesign(line.productCode);
  // An eGift picture depends on the viewer's language, so its address is taken from the design's
  // record.
  const picture = design
    ? giftCardRecord(design, viewer).media?.[0]?.base_url
    : pictureUrl(viewer.world, line.productCode, 'front', 'cart');
  // When neither a design nor a product has the code, the sku stands in for the name.
  return {
    item_id: line.id,
    quote_id: cart.id,
    sku: line.sku,
    name: (design ?? findProduct(line.productCode))?.name[viewer.language] ?? line.sku,
    quantity: line.quantity,
    price: unitPriceOf(cart, line),
    product_type: productTypeOf(line),
    extension_attributes: {
      is_free_gift: Boolean(line.isFreeGift),
      parent_product_sku: line.productCode,
      image_url: picture,
      product_media: [{ file: picture }],
      egift_options: line.giftCard?.options,
      top_up_card_number: line.giftCard?.topUpCardNumber,
    },
  };
}

function cartRecord(cart: Cart, items: CartLine[], { language }: Viewer): CartRecord {
  const { rules, byBenefits } = discountsOf(cart);
  // A multi-buy without a full group has an amount of 0. Two pieces under rule 301 therefore put
  // 301 in applied_rule_ids, but not in the ids with a discount or in promotion_discounts.
  const reducing = rules.filter(({ amount }) => amount > 0);
  // What vouchers and the offer take off goes into a field of its own, because `rules` holds just
  // the multi-buys and the coupon.
  const record: CartRecord = {
    id: cart.id,
    items: items.length > 0 ? items : undefined,
    applied_rule_ids: rules.map(({ ruleId }) => ruleId).join(','),
    applied_rule_ids_with_discount: reducing.map(({ ruleId }) => ruleId).join(','),
    promotion_discounts: reducing.map(({ ruleId, amount }) => ({
      rule_id: ruleId,
      discount_amount: { base_amount: amount },
    })),
    extension_attributes: {
      is_locked: cart.isLocked,
      has_exclusive_coupon: Boolean(cart.coupon?.isExclusive),
      applied_pdr_voucher_codes:
        cart.vouchers.length > 0 ? cart.vouchers.map(({ code }) => code) : undefined,
      applied_pdr_offer_code: cart.offer?.code,
      plendor_voucher_discount: byBenefits,
    },
  };
  return withCheckout(record, cart, language);
}

export const shortCartData = (cart: Cart, viewer: Viewer): CartData => ({
  cart: cartRecord(
    cart,
    cart.lines.map((line) => shortLineRecord(cart, line, viewer)),
    viewer,
  ),
  totals: totalsOf(cart),
});

/**
 * detailsOf adds only the two ordered_ keys, so it overwrites nothing in the short record.
 */
export const fullCartData = (cart: Cart, viewer: Viewer): CartData => ({
  cart: cartRecord(
    cart,
    cart.lines.map((line) => ({
      ...shortLineRecord(cart, line, viewer),
      ...detailsOf(line, viewer),
    })),
    viewer,
  ),
  totals: totalsOf(cart),
});
