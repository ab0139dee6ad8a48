/*
 * Runs the loyalty sagas inside a whole started app against a simulated server. The outcome is
 * read through selectors, the recorded requests or the raw state, so the tests also cover watchers
 * and reducers. Each test starts its own app with a demo sign-in and shares nothing but constants
 * with the others.
 */
import { waitFor } from '@testing-library/react-native';

import { logoutRequest } from '@framework/core/user/actions';
import {
  addProductToFavorites,
  fetchFavoriteProductsRequest,
} from '@framework/features/favourites/model/actions';
import { selectFavoriteProductsList } from '@framework/features/favourites/model/selectors';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { restartApp, startApp } from '@test/app';

import * as actions from '../model/actions';
import * as selectors from '../model/selectors';

const { member, newMember, plusMember } = demoSignIns;
const PROGRESS = 'GET /customer/loyalty/profile/progress';

test('an outage of the programme stops neither the start nor the favourites', async () => {
  const app = await startApp({
    customer: member.email,
    // Set up as part of the start, so that progress requested while the app starts already meets
    // the failure.
    prepare: (world) => world.fail(PROGRESS, { status: 500 }),
  });
  await app.request(fetchFavoriteProductsRequest());
  expect(app.select(selectFavoriteProductsList)).not.toHaveLength(0);
  expect(app.select(selectors.selectPlendorProgress)).toBeNull();
});

test('a market without the programme never asks for it', async () => {
  const app = await startApp({ customer: member.email, market: 'egy' });
  await app.request(fetchFavoriteProductsRequest());
  // The request log is checked because null progress would prove little: the outage above leaves
  // it null as well.
  expect(app.world.requests(PROGRESS)).toEqual([]);
});

test.each([
  [member.email, false],
  [plusMember.email, true],
])('the tier of %s opens early access to a favourite: %s', async (customer, isOpen) => {
  const app = await startApp({ customer });
  // Both rows use the same product, so only the member's tier can change the result.
  const productCode = EXAMPLE.topTierPreAccess;
  await app.dispatch(addProductToFavorites({ productCode }));
  await app.request(fetchFavoriteProductsRequest());
  const card = app
    .select(selectFavoriteProductsList)
    .find(({ currentProductCode }) => currentProductCode === productCode);
  // If the product were missing from the favourites, card would be undefined and the match would
  // fail, so an absent card cannot pass for a closed one.
  expect(card?.previewPreaccessMode).toMatchObject({ isPreaccessModeEnable: isOpen });
});

test('only the benefit that was opened last is held', async () => {
  const app = await startApp({ customer: member.email });
  const slow = 'GET /customer/loyalty/coupons/101/details';
  // Holds back the coupon's answer until release is called, which makes it the slower of the two.
  const release = app.world.hold(slow);
  await app.dispatch(actions.fetchBenefitDetailsRequest({ benefitId: '101', isCoupon: true }));
  // The coupon request must have reached the server before the offer is opened; otherwise no late
  // answer would exist to be ignored.
  await waitFor(() => expect(app.world.requests(slow)).toHaveLength(1));
  await app.request(
    actions.fetchBenefitDetailsRequest({ benefitId: 'PO-MEMBER10', isCoupon: false }),
  );

  release();
  // These two round trips give the released coupon answer time to arrive, so that it would show up
  // below if it were still accepted.
  await app.request(actions.fetchBenefitsRequest());
  await app.request(actions.fetchBenefitsRequest());
  expect(app.select(selectors.selectBenefitDetails)?.code).toBe('PO-MEMBER10');
});

test('an empty birthday answer is no benefit', async () => {
  const app = await startApp({ customer: member.email });
  await app.request(actions.fetchBirthdayBenefitRequest());
  expect(app.select(selectors.selectBirthdayBenefit)).toEqual({ benefit: null, seen: false });
});

test('a dismissed welcome outlives a restart; of her benefits only the seen birthday outlives sign-out', async () => {
  const first = await startApp({ customer: newMember.email });
  await first.request(actions.fetchPlendorInfoRequest());
  expect(first.select(selectors.selectIsMembershipInAcceptance)).toBe(true);
  await first.dispatch(actions.disableIsMembershipInAcceptance());
  // The benefit is marked by its code before it has been loaded; the same code is the key in
  // seenBirthdayBenefits at the end.
  await first.dispatch(actions.seeBirthdayBenefit({ code: 'PV-BIRTHDAY' }));
  // Pending writes must reach storage first, or the restarted app could read a state from before
  // the two dispatches.
  await first.persistor.flush();

  const app = await restartApp(first);
  await app.request(actions.fetchPlendorInfoRequest());
  await app.request(actions.fetchBenefitsRequest());
  await app.request(actions.fetchBirthdayBenefitRequest());
  // The info has been fetched again by now, so false shows that fresh info does not bring a
  // dismissed welcome back.
  expect(app.select(selectors.selectIsMembershipInAcceptance)).toBe(false);
  expect(app.select(selectors.selectBirthdayBenefit).seen).toBe(true);

  // Benefits were loaded above, so the empty values below come from the sign-out and not from a
  // state that was never filled.
  await app.request(logoutRequest());
  expect(app.store.getState()).toMatchObject({
    plendor: { info: null, progress: null },
    benefits: {
      vouchers: [],
      offers: [],
      birthdayBenefit: null,
      seenBirthdayBenefits: { 'PV-BIRTHDAY': true },
    },
  });
});
