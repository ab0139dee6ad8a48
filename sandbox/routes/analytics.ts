/*
 * Accepts tracking events and tells whether an e-mail has a first order. Event bodies are checked
 * for their one required field and then dropped.
 */
import type { FirstOrder } from '@framework/services/api/orders.types';

import { findFirstOrderId } from '../data/firstOrders.ts';
import { bodyOf, createRoutes, type SandboxContext } from '../http/context.ts';
import { refuse } from '../http/errors.ts';
import { personalisationCookies } from './personalisation.ts';

/**
 * Makes a handler for a tracker whose body must hold the given field. The answer carries the
 * personalisation cookies.
 */
const collect = (field: string) => async (c: SandboxContext) => {
  await bodyOf<Record<string, unknown>>(c, field);
  return c.json({ cookies: personalisationCookies(c) });
};

// The trackers keep nothing: tests read what they were sent from `world.requests`.
export const analyticsRoutes = createRoutes()
  .post('/customer/dy/collect/event', collect('events'))
  .post('/customer/dy/collect/pageview', collect('context'))
  .post('/customer/dy/collect/engagement', collect('engagements'))
  .post('/insights/event/algolia', async (c) => {
    await bodyOf<{ events: unknown[] }>(c, 'events');
    return c.json({ status: 200, message: 'OK' });
  })
  .get('/customer/order/first', (c) => {
    const { world } = c.env;
    const email = c.req.query('email') ?? '';
    const orderId = findFirstOrderId(world, email) ?? null;
    // A guest or a known customer without an order gets a null id. Only an e-mail that matches
    // none of these is refused.
    return orderId || email === 'GUEST_USER' || world.findCustomer(email)
      ? c.json<FirstOrder>({ order_id: orderId })
      : refuse(404, 'ERROR_ORDER_NOT_FOUND', 'No order was placed with this e-mail');
  });
