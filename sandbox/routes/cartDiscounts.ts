/*
 * Reads, sets and clears the benefits a cart holds: one coupon, one offer and a list of vouchers.
 * Each write assigns the field on the editable cart, so a new value replaces the old one instead
 * of adding to it. The two loyalty apply routes call customerOf before they read the body.
 */
import type {
  AppliedCoupon,
  BenefitsToRemove,
  CartOffer,
} from '@framework/services/api/cart.types';

import { acceptOffer, acceptVoucher } from '../data/cart/benefits.ts';
import { cartOf, editableCartOf } from '../data/cart/carts.ts';
import { acceptCoupon } from '../data/cart/coupons.ts';
import { bodyOf, createRoutes, customerOf, sessionOf } from '../http/context.ts';

export const cartDiscountRoutes = createRoutes()
  .get('/cart/coupon', (c) => {
    const { coupon } = cartOf(c);
    return c.json<AppliedCoupon | null>(
      coupon ? { code: coupon.code, details: { rule_id: coupon.ruleId } } : null,
    );
  })
  .put('/cart/coupon/:code', (c) => {
    // The session's customer may be undefined here, and acceptCoupon gets it as it is.
    editableCartOf(c).coupon = acceptCoupon(c.req.param('code'), sessionOf(c).customer);
    return c.json(true);
  })
  .delete('/cart/coupon', (c) => {
    editableCartOf(c).coupon = undefined;
    return c.json(true);
  })
  .post('/cart/loyalty/coupons/apply', async (c) => {
    customerOf(c);
    const { coupon_codes } = await bodyOf<{ coupon_codes: string[] }>(c, 'coupon_codes');
    // The Set drops repeated codes, so A, A, B gives two vouchers. If acceptVoucher throws for one
    // code, the earlier list stays.
    editableCartOf(c).vouchers = [...new Set(coupon_codes)].map(acceptVoucher);
    return c.json(true);
  })
  .post('/cart/loyalty/offers/apply', async (c) => {
    customerOf(c);
    const { offerCode } = await bodyOf<CartOffer>(c, 'offerCode', 'offerType');
    editableCartOf(c).offer = acceptOffer(offerCode);
    return c.json(true);
  })
  .post('/cart/loyalty/benefits/delete', async (c) => {
    const kinds = await bodyOf<BenefitsToRemove>(
      c,
      'is_offer_enabled',
      'is_promocode_enabled',
      'is_vouchers_enabled',
    );
    const cart = editableCartOf(c);
    // Despite its name, a true flag asks for removal; kinds with a false flag stay on the cart.
    if (kinds.is_offer_enabled) cart.offer = undefined;
    if (kinds.is_promocode_enabled) cart.coupon = undefined;
    if (kinds.is_vouchers_enabled) cart.vouchers = [];
    return c.json(true);
  });
