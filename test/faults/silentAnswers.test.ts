/*
 * Holds back answers from the server to see that the app goes on without them. The first test
 * keeps all side requests silent from start-up to the confirmation, then releases them. The second
 * holds one route at a time and makes a request that would like its answer but can do without it.
 * Both shorten the shared patience to 20 milliseconds, and the hook below puts it back.
 */
import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';

import { patience } from '@framework/core/constants/patience';
import { fetchDeliveryAddressesRequest } from '@framework/core/user/actions';
import { fetchConfigurablePageStructureRequest } from '@framework/features/content/model/actions';
import { addMyFitStylesRequest } from '@framework/features/my-fit/model/actions';
import { selectOrderConfirmationRecommendations } from '@framework/features/order-confirmation/model/selectors';
import { fetchBenefitDetailsRequest } from '@framework/features/plendor/model/actions';
import { fetchProductReviewsRequest } from '@framework/features/reviews/model/actions';
import { fetchSearchResultsRequest } from '@framework/features/search/model/actions';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { ordersOf } from '@sandbox/data/orders/orders.ts';

import type { Route } from '@sandbox/world/Traffic.ts';

import { startApp } from '../app';
import { mainRoad } from './road';

/** What the shop can do without. */
const SIDE_REQUESTS = [
  'GET /cart/coupon',
  'GET /categories',
  'GET /customer',
  'GET /customer/address',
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
  // World.hold gives back a function that lets the answer go. They are collected here, as the
  // routes are held in prepare, before the app makes its first requests.
  const releases: (() => void)[] = [];
  const app = await startApp({
    customer: demoSignIns.newcomer.email,
    prepare: (world) => releases.push(...SIDE_REQUESTS.map((route) => world.hold(route))),
  });
  // The steps run one after another, since each relies on what the earlier ones left in the store
  // and on the server. One that fails ends the test, as nothing is tried twice here.
  for (const step of Object.values(mainRoad(app))) await step();
  expect(ordersOf(app.world)).toHaveLength(1);

  // Late answers must still be of use: once they are released, the recommendations have to appear
  // on the confirmation.
  releases.forEach((release) => release());
  await app.until(selectOrderConfirmationRecommendations);
});

// Each row names what she waits for, the route that stays silent and the action that must complete
// all the same.
test.each<[string, Route, Action]>([
  [
    'the reviews, for her own',
    'GET /customer/products/bazaar-voice*',
    fetchProductReviewsRequest({ productCode: EXAMPLE.bra }),
  ],
  [
    'her addresses, for the names of areas',
    'GET /delivery/address*',
    fetchDeliveryAddressesRequest(),
  ],
  [
    'a benefit, for the bag',
    'GET /cart/details',
    fetchBenefitDetailsRequest({ benefitId: 101, isCoupon: true }),
  ],
  [
    'search results, for a link in their place',
    'GET /products/search/suggested',
    fetchSearchResultsRequest({ searchQuery: 'bra' }),
  ],
  [
    'a saved style, for its stock',
    'GET /products/search/facets',
    addMyFitStylesRequest({ bra_type: 'Wired' }),
  ],
  [
    'a page, for a layout of her own',
    'POST /customer/dy/choose',
    fetchConfigurablePageStructureRequest({
      url: 'fit-guide',
      dyRecommendationsFetchType: '',
      isAdvancedPage: true,
    }),
  ],
])('she does not wait long for %s', async (_, silent, request) => {
  patience.ms = 20;
  const app = await startApp({ customer: demoSignIns.member.email });
  // Held only after the start, so start-up itself gets its answers even where it uses the same
  // route.
  app.world.hold(silent);
  // This resolves only if the app gives up on the held route. The check below makes sure that the
  // route was really asked: with no request recorded, toHaveProperty throws on undefined even
  // after not, and waitFor tries again.
  await app.request(request);
  // On a busy machine the silent request may reach the server after the other's answer has come.
  await waitFor(() => expect(app.world.requests(silent).at(-1)).not.toHaveProperty('status'));
});
