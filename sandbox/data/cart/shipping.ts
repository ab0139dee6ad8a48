/*
 * Lists the delivery services with their prices for a cart and finds the charge for the method
 * chosen at checkout. Prices depend on the cart's net value, so they are worked out on each call
 * and can change with its lines or discounts. The method code joins carrier and service, as in
 * armx_s01, and is the key that matches a stored choice to the current list.
 */
import type {
  CartAddress,
  ProductShippingMethod,
  ShippingMethod,
} from '@framework/services/api/cart.types';

import type { Product } from '../catalogue/products.ts';
import { text } from '../catalogue/text.ts';
import { shippingOf } from '../checkout/state.ts';
import type { Language, Market } from '../markets.ts';
import type { Cart } from './carts.ts';
import { fromDinars, withoutTax } from './money.ts';
import { netValueOf } from './pricing.ts';

const SERVICES = [
  {
    carrier: 'armx',
    service: 's01',
    dinars: 1.5,
    canBeFree: true,
    name: text('Standard Delivery', 'التوصيل القياسي'),
    promise: text('In 2-4 working days', 'خلال 2-4 أيام عمل'),
  },
  {
    carrier: 'qd2',
    service: 'qd002',
    dinars: 3,
    name: text('Same Day Delivery', 'التوصيل في نفس اليوم'),
    promise: text('Today, when you order before 2 pm', 'اليوم، عند الطلب قبل الساعة 2 ظهراً'),
  },
  {
    carrier: 'ex1',
    service: 'ex001',
    dinars: 4,
    name: text('Express Delivery', 'التوصيل السريع'),
    promise: text('Within 3 hours', 'خلال 3 ساعات'),
  },
];

export const freeDeliveryThresholdOf = (market: Market) => fromDinars(20, market);

export function shippingMethodsOf(cart: Cart, language: Language) {
  // Measured after discounts, so adding a coupon can bring a cart back under the threshold. A net
  // value equal to it is enough.
  const isEarned = netValueOf(cart) >= freeDeliveryThresholdOf(cart.market);
  return SERVICES.map(({ carrier, service, dinars, canBeFree, name, promise }): ShippingMethod => {
    // At a rate of 1, standard delivery costs 1.5 below a net value of 20 and nothing from there
    // on; the other services keep their price.
    const amount = canBeFree && isEarned ? 0 : fromDinars(dinars, cart.market);
    return {
      carrier_code: 'tervalodelivery',
      method_code: `${carrier}_${service}`,
      carrier_title: name[language],
      method_title: promise[language],
      amount,
      base_amount: amount,
      price_incl_tax: amount,
      price_excl_tax: withoutTax(amount, cart.market),
      available: true,
      error_message: '',
    };
  });
}

/** The express courier serves every other area only. */
export function shippingMethodsTo(cart: Cart, address: CartAddress, language: Language) {
  const area =
    address.custom_attributes?.find(({ attribute_code }) => attribute_code === 'area')?.value ?? '';
  // The code of the last character decides: an area ending in '4' (52) is served, one ending in
  // '5' (53) is not. Without an area, no method is ruled out.
  const isServed = area === '' || area.charCodeAt(area.length - 1) % 2 === 0;
  return shippingMethodsOf(cart, language).map((method) => ({
    ...method,
    available: isServed || method.method_code !== 'ex1_ex001',
  }));
}

/** A home delivery is priced afresh, as the cart may have passed the free-delivery threshold. */
export function shippingChargeOf(cart: Cart) {
  const chosen = shippingOf(cart)?.method;
  // The language affects only the titles, so the price is the same with any.
  const current = shippingMethodsOf(cart, 'en').find(
    ({ method_code }) => method_code === chosen?.method_code,
  );
  // A chosen method that is not in SERVICES keeps the price stored with it; no choice costs 0.
  return (current ?? chosen)?.price_incl_tax ?? 0;
}

/**
 * Carrier and service stay separate here, unlike in the cart's method code. Early-access products
 * go without click_and_collect.
 */
export const productShippingMethodsOf = (
  product: Product,
  language: Language,
): ProductShippingMethod[] => [
  ...SERVICES.map(({ carrier, service, name, promise }) => ({
    carrier_code: carrier,
    carrier_service_code: service,
    title: name[language],
    label: promise[language],
  })),
  ...(product.style.earlyAccess ? [] : [{ carrier_code: 'click_and_collect' }]),
];
