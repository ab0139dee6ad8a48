import type { LatestOrder, ReturnsConfig } from '@framework/services/api/orders.types';

import { editableCartOf } from '../data/cart/carts.ts';
import { viewerOf } from '../data/catalogue/viewer.ts';
import { placeOrder } from '../data/checkout/placement.ts';
import { encryptedIdOf, ordersOfShopper } from '../data/orders/orders.ts';
import { orderRecord } from '../data/orders/records.ts';
import { createRoutes, customerOf, sessionOf } from '../http/context.ts';
import { refuse } from '../http/errors.ts';

export const orderRoutes = createRoutes()
  .basePath('/customer/order')
  .post('/place', (c) => c.json(placeOrder(c.env.world, editableCartOf(c))))
  .get('/latest', (c) => {
    customerOf(c);
    const order = ordersOfShopper(c.env.world, sessionOf(c)).at(-1);
    return c.json<LatestOrder>(order ? { latest_order: orderRecord(order, viewerOf(c)) } : {});
  })
  .get('/returns/config', (c) =>
    c.json<ReturnsConfig>({ return_period: 14, resolutions: [], return_reasons: [] }),
  )
  .get('/:id', (c) => {
    const order =
      ordersOfShopper(c.env.world, sessionOf(c)).find(({ id }) =>
        [id, encryptedIdOf(id)].includes(c.req.param('id')),
      ) ?? refuse(404, 'ERROR_ORDER_NOT_FOUND', 'The shopper has no such order');
    return c.json(orderRecord(order, viewerOf(c)));
  });
