import type { CartAddress } from '@framework/services/api/cart.types';
import type { ShippingInformation } from '@framework/services/api/checkout.types';

import { cartOf, editableCartOf } from '../data/cart/carts.ts';
import { fullCartData } from '../data/cart/records.ts';
import { shippingMethodsOf } from '../data/cart/shipping.ts';
import { viewerOf } from '../data/catalogue/viewer.ts';
import { bodyOf, createRoutes, sessionOf } from '../http/context.ts';
import { invalid } from '../http/errors.ts';

export const productDeliveryRoutes = createRoutes()
  .post('/shipping/methods/applicable', async (c) => {
    const { address } = await bodyOf<{ product_code: string; address: CartAddress }>(
      c,
      'product_code',
      'address',
    );
    const attributes = address.custom_attributes ?? invalid('The address lacks custom_attributes');
    const area = attributes.find(({ attribute_code }) => attribute_code === 'area')?.value ?? '';
    // The couriers need a known area, and the express ones serve every other area only.
    const isServed: Record<string, boolean> = {
      qd2_qd002: area !== '',
      ex1_ex001: area !== '' && area.charCodeAt(area.length - 1) % 2 === 0,
    };
    const methods = shippingMethodsOf(cartOf(c), sessionOf(c).language).map((method) => ({
      ...method,
      available: isServed[method.method_code] ?? true,
    }));
    return c.json([{ shipping_methods: methods.toReversed() }]);
  })
  .put('/cart/shipping', async (c, next) => {
    const shipping = await bodyOf<ShippingInformation>(
      c,
      'shipping_address',
      'shipping_method_code',
    );
    // An address with a method is the checkout's to answer.
    if (shipping.shipping_method_code !== '_') return next();
    const cart = editableCartOf(c);
    cart.delivery.shipping_addresses = [{ address: shipping.shipping_address }];
    return c.json(fullCartData(cart, viewerOf(c)));
  });
