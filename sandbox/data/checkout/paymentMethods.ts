/*
 * Decides which payment methods a cart may use, names them in the shopper's language and keeps the
 * cash surcharge in step. The list is worked out afresh from the cart's value, lines and delivery
 * on each call, whereas the chosen method is stored with the checkout and the surcharge on the
 * cart. That is why the surcharge has to be updated after a change to either the method or the
 * delivery.
 */
import type { CartPaymentMethod } from '@framework/services/api/cart.types';
import type { PaymentMethodConfig } from '@framework/services/api/payments.types';

import type { Cart } from '../cart/carts.ts';
import { fromDinars } from '../cart/money.ts';
import { netValueOf } from '../cart/pricing.ts';
import { shippingChargeOf } from '../cart/shipping.ts';
import { text } from '../catalogue/text.ts';
import type { Language, Localised } from '../markets.ts';
import { CARD_GATEWAY_KEY } from './cards.ts';
import { checkoutOf, isCollected } from './state.ts';

export const CASH = 'cashondelivery';
export const FREE = 'free';

export const PAYMENT_CONFIGS: Partial<Record<string, PaymentMethodConfig>> = {
  checkout_com_upapi: { public_key: CARD_GATEWAY_KEY },
  tabby: { merchant_code: 'halvenor', public_key: 'pk_test_tabby' },
  postpay: { merchant_id: 'id_halvenor', in_context: 'true' },
  tamara: { merchant_id: 'tamara_halvenor', public_key: 'pk_test_tamara', is_active: true },
};

const TITLES: Partial<Record<string, Localised>> = {
  checkout_com_upapi: text('Credit or Debit Card', 'بطاقة ائتمان أو خصم'),
  checkout_com_upapi_vault: text('Saved Card', 'بطاقة محفوظة'),
  checkout_com_upapi_applepay: text('Apple Pay', 'Apple Pay'),
  checkout_com_upapi_knet: text('KNET', 'كي نت'),
  checkout_com_upapi_qpay: text('QPay', 'كيو باي'),
  checkout_com_upapi_fawry: text('Fawry', 'فوري'),
  tabby: text('Pay in 4 with Tabby', 'قسّميها على 4 دفعات مع تابي'),
  tamara: text('Pay in 3 with Tamara', 'قسّميها على 3 دفعات مع تمارا'),
  postpay: text('Instalments with Postpay', 'التقسيط مع بوست باي'),
  [CASH]: text('Cash on Delivery', 'الدفع عند الاستلام'),
  hps_payment: text('eGift Card', 'بطاقة الهدايا الإلكترونية'),
  [FREE]: text('No Payment Information Required', 'لا حاجة إلى معلومات الدفع'),
};

/**
 * A code without an entry in TITLES gets an empty title instead of failing.
 */
export const paymentMethodRecord = (code: string, language: Language): CartPaymentMethod => ({
  code,
  title: TITLES[code]?.[language] ?? '',
});

export const cashSurchargeOf = (cart: Cart) => fromDinars(0.5, cart.market);

export function applicableMethodsOf(cart: Cart) {
  const isCoveredByDiscounts = netValueOf(cart) + shippingChargeOf(cart) === 0;
  // With nothing left to charge, "free" is the sole choice. An empty cart also adds up to zero,
  // but it keeps the ordinary list.
  if (isCoveredByDiscounts && cart.lines.length > 0) return [FREE];
  // A single eGift card line rules out cash for the whole cart, as does collecting the order.
  const canPayCash = !isCollected(cart) && !cart.lines.some((line) => line.giftCard);
  return [
    'checkout_com_upapi',
    'checkout_com_upapi_vault',
    'checkout_com_upapi_applepay',
    ...cart.market.localPaymentMethods,
    ...(canPayCash ? [CASH] : []),
    'hps_payment',
  ];
}

/** Call it whenever the method or the delivery has changed. */
export function updateSurcharge(cart: Cart) {
  // The stored method alone is not enough: a shopper who chose cash and then switched to
  // collection still has it stored, but it no longer applies, so the surcharge drops to 0.
  const paysCash = checkoutOf(cart).method === CASH && applicableMethodsOf(cart).includes(CASH);
  cart.surcharge = paysCash ? cashSurchargeOf(cart) : 0;
}
