/*
 * Adds the checkout's side to a cart record before it is sent out: addresses, payment methods,
 * gift card, loyalty and telephone status. It copies the given record and its extension
 * attributes, then lays values computed from the cart over them, so the cart wins where both have
 * a field.
 */
import type { CartRecord } from '@framework/services/api/cart.types';

import type { Cart } from '../cart/carts.ts';
import type { Language } from '../markets.ts';
import { applicableMethodsOf, cashSurchargeOf, paymentMethodRecord } from './paymentMethods.ts';
import { checkoutOf, contactOf, hasGoods } from './state.ts';

/** None until one is chosen, and never for eGift cards alone. */
const shippingAddressesOf = (cart: Cart) =>
  cart.lines.length === 0 || hasGoods(cart) ? (cart.delivery.shipping_addresses ?? []) : [];

/** The parts of a cart's record that the checkout fills. */
export function withCheckout(record: CartRecord, cart: Cart, language: Language): CartRecord {
  // The surcharge in the record is what cash would cost, whether or not cash is chosen. A
  // telephone counts as verified only while it equals the current contact's, so changing the
  // number turns the flag off again.
  const { method, giftCard, loyalty, verifiedTelephone } = checkoutOf(cart);
  return {
    ...record,
    delivery: { ...cart.delivery, shipping_addresses: shippingAddressesOf(cart) },
    payment: {
      applicable_payment_methods: applicableMethodsOf(cart).map((code) =>
        paymentMethodRecord(code, language),
      ),
      selected_payment_method: method ? paymentMethodRecord(method, language) : undefined,
    },
    hps_redemption_card_number: giftCard?.number,
    extension_attributes: {
      ...record.extension_attributes,
      loyalty_type: loyalty?.program,
      surcharge: { amount: cashSurchargeOf(cart) },
      mobile_number_verified:
        !!verifiedTelephone && verifiedTelephone === contactOf(cart).telephone,
    },
  };
}
