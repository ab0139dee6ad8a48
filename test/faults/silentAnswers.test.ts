import { patience } from '@framework/core/constants/patience';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { ordersOf } from '@sandbox/data/orders/orders.ts';

import { startApp } from '../app';
import { mainRoad } from './road';

/** What the shop can do without. */
const SIDE_REQUESTS = [
  'GET /cart/coupon',
  'GET /customer/egift',
  'GET /customer/loyalty*',
  'GET /customer/order/latest',
  'GET /customer/payment/method',
  'GET /customer/products/bazaar-voice*',
  'GET /customer/search/email*',
  'GET /delivery/address*',
  'GET /member/point*',
  'GET /products/bazaar-voice*',
  'GET /products/search/settings',
  'POST /cart/dynamic/promotions/list',
  'POST /customer/dy/choose',
  'POST /products/list?context=amasty-labels',
  'POST /products/list?context=analytics',
  'POST /products/list?context=categories',
  'POST /products/list?context=products-promotions',
  'POST /shipping/methods/applicable',
] as const;

afterEach(() => {
  patience.ms = 3000;
});

test('a customer gets her order though every side request stays silent', async () => {
  patience.ms = 20;
  const app = await startApp({
    customer: demoSignIns.newcomer.email,
    prepare: (world) => SIDE_REQUESTS.forEach((route) => world.hold(route)),
  });
  for (const step of Object.values(mainRoad(app))) await step();
  expect(ordersOf(app.world)).toHaveLength(1);
});
