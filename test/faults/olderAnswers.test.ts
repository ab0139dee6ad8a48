/*
 * Tests two ways in which an older answer can arrive after a newer one. In the first, a reading is
 * held while a change goes through, and its outdated data must not replace the new. In the second,
 * a request is sent twice, and the failure of the first try arrives after the second has
 * succeeded. Both use the sandbox's hold, which returns the function that lets the answer go.
 */
import type { Action } from '@reduxjs/toolkit';

import { injectSagas, type RootState } from '@framework/core/registry';
import { getRequestKey } from '@framework/core/requests/requestKey';
import type { Saga } from '@framework/core/sagas/types';
import * as user from '@framework/core/user/actions';
import { selectUserSavedPaymentMethods } from '@framework/core/user/selectors';
import { phoneVerificationRequest } from '@framework/features/auth/model/actions';
import { fetchCheckoutEGiftCardInfoRequest } from '@framework/features/checkout/model/actions';
import { fetchSimplePageRequest } from '@framework/features/content/model/actions';
import * as eGift from '@framework/features/egift/model/actions';
import { addMyFitStylesRequest } from '@framework/features/my-fit/model/actions';
import { injectNetworkService } from '@framework/services/inject';
import { demoSignIns, ONE_TIME_CODE } from '@sandbox/data/demo.ts';
import { GIFT_CARD_NUMBERS } from '@sandbox/data/giftCards.ts';
import { PAST_ORDERS } from '@sandbox/data/orders/pastOrderPlans.ts';
import type { Route } from '@sandbox/world/Traffic.ts';

import { startApp, type TestApp } from '../app';

const { member, frequent } = demoSignIns;

/**
 * The route must be the one that read asks, since that is where the answer is held. The change has
 * to alter what select gives, or the test fails. Without a customer the member is signed in.
 */
interface Example {
  customer?: string;
  route: Route;
  read: () => Saga;
  select: (state: RootState) => unknown;
  change: (app: TestApp) => Promise<unknown>;
}

const EXAMPLES: Record<string, Example> = {
  'her orders': {
    customer: frequent.email,
    route: 'GET /customer/order',
    read: () => injectSagas().fetchOrdersSaga(),
    select: ({ orders }) => orders.orders,
    async change(app) {
      // The network service is called directly, which leaves the store as it was, so the orders
      // are read again on the next line.
      await injectNetworkService().cancelOrderReturnRequest(PAST_ORDERS.returnRaised.id);
      await app.run(() => injectSagas().fetchOrdersSaga());
    },
  },
  'her addresses': {
    route: 'GET /customer/address',
    read: () => injectSagas().fetchDeliveryAddressesSaga(user.fetchDeliveryAddressesRequest()),
    select: ({ userData }) => userData.deliveryAddresses,
    // No second reading is written out here: the request itself is expected to bring the store up
    // to date.
    change: (app) => app.request(user.removeDeliveryAddressRequest(1)),
  },
  'her cards': {
    route: 'GET /customer/payment/method',
    read: () => injectSagas().fetchSavedPaymentMethodsSaga(),
    select: ({ userData }) => userData.paymentMethods?.map(({ token }) => token),
    async change(app) {
      const [card] = app.select(selectUserSavedPaymentMethods);
      // With no saved card nothing would change, and the test would then fail on its comparison
      // with the state before.
      if (card) await app.request(user.deletePaymentMethodRequest(card));
    },
  },
  'her linked eGift card': {
    route: 'GET /customer/egift',
    read: () => injectSagas().eGiftFetchLinkedSaga(),
    select: ({ secureCheckout }) => secureCheckout.linkedEGiftCard,
    async change(app) {
      const cardNumber = GIFT_CARD_NUMBERS.small;
      // Linking takes two requests for the same card number, the second of which carries the
      // one-time code.
      await app.request(eGift.eGiftLinkToAccountRequest({ cardNumber }));
      await app.request(eGift.eGiftSendLinkedCardOTPRequest({ cardNumber, otp: ONE_TIME_CODE }));
    },
  },
  'her styles': {
    route: 'GET /customer/styles',
    read: () => injectSagas().getMyFitSaga(),
    select: ({ myFit }) => myFit.myStyles,
    change: (app) => app.request(addMyFitStylesRequest({ bra_type: 'Wired' })),
  },
  'her details': {
    route: 'GET /customer',
    read: () => injectSagas().fetchUserDetailsSaga(user.fetchUserDetailsRequest()),
    select: ({ userData }) => userData.userDetails,
    change(app) {
      const details = app.select(({ userData }) => userData.userDetails);
      // The known details are sent along, so that the first name is what differs.
      return app.request(user.updateUserDetailsRequest({ ...details, firstName: 'Mona' }));
    },
  },
};

test.each(Object.entries(EXAMPLES))('a slow answer does not take %s back', async (_, example) => {
  const { route, read, select, change, customer = member.email } = example;
  const app = await startApp({ customer });
  await app.run(read);
  const before = app.select(select);
  // The held answer has to describe the data from before the change, so the request is carried out
  // first and its answer kept back. Holding once lets the reading that follows the change go
  // through.
  const answer = app.world.hold(route, { once: true, isCarriedOut: true });
  // Left without await, because it cannot finish until the answer is let go below.
  const reading = app.run(read);
  // The first reading already has its status, so a last request without one means that the held
  // reading has reached the sandbox.
  await app.until(() => app.world.requests(route).at(-1)?.status === undefined);

  await change(app);
  const latest = app.select(select);
  expect(latest).not.toEqual(before);
  answer();
  // The late answer must have been dealt with before the store is compared, or the test would pass
  // too early.
  await reading;
  expect(app.select(select)).toEqual(latest);
});

/**
 * The same action object is sent for both tries, so they share one request key and thus one place
 * for an error.
 */
const HELD_ERRORS: [string, Action, Route][] = [
  [
    'the code for a phone',
    phoneVerificationRequest({ phoneNumber: '96550020002', verificationType: 'pdr' }),
    'GET /otp/send/phonenumber/:to',
  ],
  [
    'the eGift card that pays',
    fetchCheckoutEGiftCardInfoRequest(GIFT_CARD_NUMBERS.large),
    'GET /egiftcard/:number',
  ],
  ['the amounts of a top-up', eGift.getGiftCardTopUpDataRequest(), 'GET /egiftcard'],
  ['an information page', fetchSimplePageRequest({ url: 'faqs' }), 'GET /content/page/simple'],
];

test.each(HELD_ERRORS)(
  'a first try that fails late does not cover %s',
  async (_, request, route) => {
    const app = await startApp({ customer: member.email });
    const answer = app.world.hold(route, { once: true });
    // Both rules apply once, so the first try is held and fails while the second is answered as
    // usual.
    app.world.fail(route, { once: true });
    // Dispatched and not awaited as a request, since its outcome comes only after the answer is
    // let go.
    await app.dispatch(request);
    // The second try has to wait until the first has arrived, or the wrong one of the two might be
    // held.
    await app.until(() => app.world.requests(route).length);
    await app.request(request);

    answer();
    await app.until(() => app.world.requests(route)[0]?.status);
    // The refusal reaches the app a moment after it is sent.
    await injectNetworkService().getUserDetails();
    const { error } = app.store.getState();
    expect(error[getRequestKey(request)]?.default?.error).toBeFalsy();
  },
);
