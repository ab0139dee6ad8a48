/*
 * Follows a customer's session through expiry, restart and sign-out. The first two tests expire
 * her access token and count the refreshes that reach the server. The last one fills the store and
 * the phone with her data, signs her out and searches what is left for traces of her. The same
 * search runs once before the sign-out, as finding nothing afterwards proves little unless it
 * could find her before.
 */
import { waitFor } from '@testing-library/react-native';

import {
  fetchDeliveryAddressesRequest,
  fetchSavedPaymentMethodsRequest,
  fetchUserDetailsRequest,
  logoutRequest,
} from '@framework/core/user/actions';
import { selectIsGuestAuthorized } from '@framework/core/user/selectors';
import { eGiftFetchLinkedRequest } from '@framework/features/egift/model/actions';
import { fetchOrdersRequest } from '@framework/features/orders/model/actions';
import { fetchPlendorInfoRequest } from '@framework/features/plendor/model/actions';
import { injectNetworkService, injectSecureUserStorageService } from '@framework/services/inject';
import { demoSignIns } from '@sandbox/data/demo.ts';

import { restartApp, startApp } from '../app';
import { newCard, openCheckout } from '../checkout';
import { device, phone } from '../kits';
import { runningRequests } from './road';

const { email } = demoSignIns.member;

test('ten requests that meet an expired token cause one refresh', async () => {
  const app = await startApp({ customer: email });
  app.world.expireAccessTokens();
  // Array.from calls getUserDetails ten times without waiting in between, so the requests are
  // under way together and meet the same expired token.
  const answers = await Promise.all(
    Array.from({ length: 10 }, injectNetworkService().getUserDetails),
  );

  expect(answers).toMatchObject(Array(10).fill({ email }));
  expect(app.world.requests('POST /auth/refreshToken')).toHaveLength(1);
});

test('a start after a day renews her session once, as its token may serve only once', async () => {
  const app = await startApp({ customer: email });
  // The stored session is replaced before the restart, so the new start finds one that has already
  // expired.
  await injectSecureUserStorageService().setData(app.world.issueSession({ email, expired: true }));
  app.world.expireAccessTokens();
  await restartApp(app);

  expect(app.world.requests('POST /auth/refreshToken')).toHaveLength(1);
});

test('signing out leaves nothing of a customer but the e-mail for biometric sign-in', async () => {
  const app = await openCheckout({ customer: email });
  await app.deliver();
  await app.choose(newCard());
  const orderId = /"orderId":"([^"]+)"/.exec(JSON.stringify(await app.pay()))?.[1];
  for (const load of [
    fetchUserDetailsRequest(),
    fetchSavedPaymentMethodsRequest(),
    fetchDeliveryAddressesRequest({}),
    fetchOrdersRequest(),
    fetchPlendorInfoRequest(),
    eGiftFetchLinkedRequest(),
  ])
    await app.dispatch(load);
  await app.until((state) => runningRequests(state).length === 0);
  // The last eight characters of the phone number match it with or without a prefix. The quote
  // after the order's id keeps an id such as 12 from matching 123.
  const traces = new RegExp(
    `layla|Gulf Road|"4242"|${orderId}"|${app.world.findCustomer(email)?.attributes.phone_number?.slice(-8)}`,
    'i',
  );
  // Each value is searched as JSON text, however deep the trace lies, and only the record's name
  // is returned, so a failure tells where to look.
  const holdersIn = (records: Iterable<[string, unknown]>) =>
    [...records].filter(([, value]) => traces.test(JSON.stringify(value))).map(([name]) => name);
  expect(holdersIn(Object.entries(app.store.getState()))).toContain('userData');

  await app.dispatch(logoutRequest());
  await app.until((state) => selectIsGuestAuthorized(state) && runningRequests(state).length === 0);
  // Without the flush, phone.storage could still hold a record from before the sign-out when it is
  // searched below.
  await app.persistor.flush();

  await waitFor(() => {
    // A screen clears a result once it has handled it, which this test's requests do not.
    const { success: _results, ...state } = app.store.getState();
    // Ilvo remembers the last address, in memory only, so as not to invite her twice.
    const slices = { ...state, ilvo: { ...state.ilvo, usedLoginEmail: null } };
    const { crashUser, firebase, exponea } = device.sent;
    const identities = { crashUser, firebase: firebase.userProperties, exponea: exponea.customer };
    const records = [...Object.entries({ ...slices, ...identities }), ...phone.storage];
    expect(holdersIn([...records, ...phone.secureStore])).toEqual(['authUserData']);
  });
  expect(JSON.parse(phone.secureStore.get('authUserData') ?? '')).toMatchObject({
    email: 'GUEST_USER',
    savedUserEmail: email,
  });
});
