/*
 * Lists the shipping methods for the shopper's cart at a given address. The body must name a
 * product too, but the result depends on the cart, the address and the session's language.
 */
import type { CartAddress } from '@framework/services/api/cart.types';

import { cartOf } from '../data/cart/carts.ts';
import { shippingMethodsTo } from '../data/cart/shipping.ts';
import { bodyOf, createRoutes, sessionOf } from '../http/context.ts';
import { invalid } from '../http/errors.ts';

export const productDeliveryRoutes = createRoutes().post(
  '/shipping/methods/applicable',
  async (c) => {
    const { address } = await bodyOf<{ product_code: string; address: CartAddress }>(
      c,
      'product_code',
      'address',
    );
    if (!address.custom_attributes) invalid('The address lacks custom_attributes');
    const methods = shippingMethodsTo(cartOf(c), address, sessionOf(c).language);
    // toReversed works on a copy, so the list from shippingMethodsTo keeps its order.
    return c.json([{ shipping_methods: methods.toReversed() }]);
  },
);
