/*
 * Places orders and serves the shopper's history, returns, invoices and return labels. Routes that
 * name one order get it from ownOrder, which searches the session's own orders, so somebody else's
 * order looks the same as one that does not exist. The list and latest routes go through historyOf
 * instead. The work on orders is done by the data modules, and the handlers choose the order and
 * shape the answer.
 */
import type { LatestOrder, OrderList, ReturnRequest } from '@framework/services/api/orders.types';

import { editableCartOf } from '../data/cart/carts.ts';
import { priceText } from '../data/cart/money.ts';
import { viewerOf } from '../data/catalogue/viewer.ts';
import { placeOrder } from '../data/checkout/placement.ts';
import { ordersOfShopper } from '../data/orders/history.ts';
import { encryptedIdOf, orderNumberOf, type Order } from '../data/orders/orders.ts';
import { pdfOf } from '../data/orders/pdf.ts';
import { hasLeftWarehouse } from '../data/orders/progress.ts';
import { orderRecord } from '../data/orders/records.ts';
import { cancelReturn, createReturn, returnRecord, returnsConfig } from '../data/orders/returns.ts';
import {
  bodyOf,
  createRoutes,
  customerOf,
  sessionOf,
  type SandboxContext,
} from '../http/context.ts';
import { refuse } from '../http/errors.ts';

const PDF = { 'Content-Type': 'application/pdf' };

/**
 * Works from the session and does not call customerOf, unlike historyOf. The first order that
 * matches is taken.
 */
const ownOrder = (c: SandboxContext, matches: (order: Order) => boolean) =>
  ordersOfShopper(c.env.world, sessionOf(c)).find(matches) ??
  refuse(404, 'ERROR_ORDER_NOT_FOUND', 'The shopper has no such order');

function historyOf(c: SandboxContext) {
  customerOf(c);
  // The latest route takes the first entry, so this reversal decides which order that is. It works
  // in place and needs a fresh array from ordersOfShopper; a shared one would flip on every call.
  return ordersOfShopper(c.env.world, sessionOf(c)).reverse();
}

export const orderRoutes = createRoutes()
  .basePath('/customer')
  .get('/order', (c) => {
    const orders = historyOf(c).map((order) => orderRecord(order, viewerOf(c)));
    // The whole history is sent as one page: 12 orders give 12 for both items_per_page and
    // total_results.
    const { length } = orders;
    return c.json<OrderList>({ orders, page: 1, items_per_page: length, total_results: length });
  })
  .post('/order/place', (c) =>
    c.json(placeOrder(c.env.world, editableCartOf(c), sessionOf(c).language)),
  )
  .get('/order/latest', (c) => {
    const [order] = historyOf(c);
    return c.json<LatestOrder>(order ? { latest_order: orderRecord(order, viewerOf(c)) } : {});
  })
  .get('/order/returns/config', (c) => c.json(returnsConfig(sessionOf(c).language)))
  .post('/order/returns/create', async (c) => {
    const body = await bodyOf<ReturnRequest>(
      c,
      'order_id',
      'order_increment_id',
      'store_id',
      'items',
    );
    // Both ids must belong to the same order. The order_id may come as a number, so it is turned
    // into text first.
    const order = ownOrder(
      c,
      (each) =>
        each.id === String(body.order_id) && orderNumberOf(each) === body.order_increment_id,
    );
    // The arguments are evaluated first, so the return has been created before returnRecord reads
    // the order.
    return c.json(returnRecord(order, createReturn(order, body.items), viewerOf(c)));
  })
  .put('/order/:id/returns/cancel', (c) => {
    const order = ownOrder(c, ({ id }) => id === c.req.param('id'));
    return c.json(returnRecord(order, cancelReturn(order), viewerOf(c)));
  })
  .get('/order/:id', (c) => {
    // Accepts the plain id or its encrypted form. The latest route has to be registered before
    // this one, or 'latest' would be taken for an id.
    const order = ownOrder(c, ({ id }) => [id, encryptedIdOf(id)].includes(c.req.param('id')));
    return c.json(orderRecord(order, viewerOf(c)));
  })
  .get('/invoice/:number', (c) => {
    // An order that has not left the warehouse gets the same 404 as an unknown number.
    const order = ownOrder(
      c,
      (each) => orderNumberOf(each) === c.req.param('number') && hasLeftWarehouse(each),
    );
    // The language follows the spread, so the invoice is in English whatever the viewer's language
    // is.
    const { number, created_at, items, totals } = orderRecord(order, {
      ...viewerOf(c),
      language: 'en',
    });
    // A record without items gives no product lines, and one without totals prints a total of 0.
    const invoice = [
      `Halvenor - invoice for order ${number}, placed ${created_at}`,
      '',
      ...(items ?? []).map(
        (line) => `${line.totals?.qty_ordered} x ${line.name}, ${line.totals?.price} each`,
      ),
      '',
      `Total: ${priceText(totals?.base_grand_total ?? 0, order.cart.market, 'en')}`,
    ];
    return c.body(pdfOf(invoice), 200, PDF);
  });

/** The courier's, so it asks for no token. */
export const returnLabelRoutes = createRoutes().get('/return-labels/:file', (c) => {
  // A request for 123.pdf prints 'Return 123'; the id is not looked up.
  const id = c.req.param('file').replace('.pdf', '');
  return c.body(pdfOf(['Halvenor Returns Centre', `Return ${id}`]), 200, PDF);
});
