/*
 * Exercises the gateway client against a simulated back end: headers, failures, token refresh,
 * lost carts and personalisation ids. Each test signs in a member, scripts the answers, and checks
 * the outcome together with the recorded requests. `hold` keeps a route's answers back until the
 * function it returns is called, and `received` waits until requests have arrived. Used together,
 * they make overlapping requests run in a fixed order. Tests that depend on the app's state start
 * the store as well.
 */
import { waitFor } from '@testing-library/react-native';

import { selectIsAppMaintenance } from '@framework/core/app/selectors';
import { isRefreshTokenExpiredError } from '@framework/core/errors/isRefreshTokenExpiredError';
import { RequestError } from '@framework/core/errors/RequestError';
import { secureStore } from '@framework/platform/secureStore';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { device } from '@test/kits';
import { startServices } from '@test/services';
import { startStore } from '@test/store';
import { injectNetworkService, injectSecureUserStorageService } from '../../inject';

const { email } = demoSignIns.member;
const REFRESH = 'POST /auth/refreshToken';

/**
 * The returned helpers are bound to this call's world, so a test that starts services again must
 * ask the newer world for its requests.
 */
async function signedIn() {
  const world = await startServices({ customer: email, language: 'ar' });
  const statuses = (route: Parameters<typeof world.requests>[0]) =>
    world.requests(route).map(({ status }) => status);
  // Counts requests that have arrived, answered or not, so a test can act while an answer is still
  // held.
  const received = (route: Parameters<typeof world.requests>[0], count = 1) =>
    waitFor(() => expect(world.requests(route)).toHaveLength(count), { interval: 5 });
  return {
    world,
    api: injectNetworkService(),
    storage: injectSecureUserStorageService(),
    statuses,
    received,
  };
}

/**
 * Turns a rejection into a value, and a success into undefined. Attached at once, it also keeps a
 * promise that fails while the test awaits something else from counting as an unhandled rejection.
 */
const failureOf = (request: Promise<unknown>) =>
  request.then(
    () => undefined,
    (error: unknown) => error,
  );

// Runs after a failed test too, so a spied `setItem` or a fake clock does not leak into the next
// one.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('headers', () => {
  it('waits for the stored session and sends it, except where a call goes without a token', async () => {
    const { world, api, storage } = await signedIn();
    await api.getUserDetails();
    await api.getFrontendConfiguration('kwt');

    const [profile, configuration] = world.requests();
    // The correlation pattern takes 14 characters, a 4 and 21 more, 36 in all like a version 4
    // UUID, then a dash and 13 digits.
    expect(profile?.headers).toMatchObject({
      authorization: `Bearer ${storage.accessToken}`,
      'x-tervalo-market': 'kwt',
      'x-tervalo-language': 'ar',
      'x-tervalo-appversion': '1.0.0.1',
      'x-tervalo-correlation-id': expect.stringMatching(/^[\da-f-]{14}4[\da-f-]{21}-\d{13}$/),
    });
    expect([profile?.apiVersion, configuration?.apiVersion]).toEqual([1, 2]);
    expect(configuration?.headers).not.toHaveProperty('authorization');
    expect(profile?.headers).not.toHaveProperty('ocp-apim-subscription-key');
  });

  // The stamp has a two-digit year and a twelve-hour clock without a mark for morning or
  // afternoon: 14:05 becomes 02:05, and seven minutes past midnight becomes 12:07.
  it.each([
    ['2026-12-17T14:05:09.042Z', '26-12-17 02:05:09:042'],
    ['2027-01-01T00:07:03.005Z', '27-01-01 12:07:03:005'],
  ])('stamps %s as %s', async (now, stamp) => {
    const { api } = await signedIn();
    jest.useFakeTimers({ now: new Date(now) });
    expect(api.getHeaders()['X-Tervalo-Timestamp']).toBe(stamp);
  });
});

describe('failures', () => {
  const clientMessage = (status: number) => `Request failed with status code ${status}`;

  // The last column counts crash reports: the 500 sends one, the 499 and the 400 none. A status in
  // the body wins over the real one, so 500 becomes 503. An empty message gives way to the
  // client's own text, and a body that is plain text yields the default fields.
  it.each([
    [
      500,
      { message: 'Down', status: 503, parameters: [1] },
      { message: 'Down', status: 503, parameters: [1] },
      1,
    ],
    [
      499,
      { message: '', error_code: 'CODE' },
      { message: clientMessage(499), status: 499, error_code: 'CODE' },
      0,
    ],
    [400, 'Bad', { error: clientMessage(400), status: 400, error_code: '', timestamp: 0 }, 0],
  ])('maps status %d with the body %j', async (status, body, fields, reports) => {
    const { world, api } = await signedIn();
    world.answer('GET /customer', body, { status });

    const error = await failureOf(api.getUserDetails());
    expect(error).toBeInstanceOf(RequestError);
    expect(error).toMatchObject(fields);
    expect(device.sent.crashReports).toHaveLength(reports);
  });

  it('tells a lost connection from maintenance', async () => {
    const { world, api } = await signedIn();
    const { store } = await startStore();
    // Only the first request is dropped. The -1 below stands for a failure that got no HTTP
    // status.
    world.drop('* *', { once: true });
    await expect(api.getUserDetails()).rejects.toMatchObject({
      status: -1,
      error_code: 'ERROR_NETWORK_ERROR',
    });
    // Read before maintenance starts, since afterwards a flag wrongly raised by the lost
    // connection could not be told apart.
    expect(selectIsAppMaintenance(store.getState())).toBe(false);

    world.startMaintenance();
    await expect(api.getUserDetails()).rejects.toMatchObject({ error_code: 'ONGOING_MAINTENANCE' });
    expect(selectIsAppMaintenance(store.getState())).toBe(true);
  });
});

describe('an expired access token', () => {
  it('is refreshed once for the requests that failed, while new ones wait', async () => {
    const { world, api, statuses, received } = await signedIn();
    world.expireAccessTokens();
    // Two gates fix the order: three calls are refused together, the refresh stays open, and a
    // fourth call starts while it is under way.
    const release = world.hold(REFRESH);
    const answerTogether = world.hold('GET /customer');
    const failing = [api.getUserDetails(), api.getUserDetails(), api.getUserDetails()];
    await received('GET /customer', 3);
    // Released only when all three have arrived. An earlier 401 could start the refresh before the
    // others were sent, and they would then wait instead of fail.
    answerTogether();
    await received(REFRESH);
    const waiting = api.getUserDetails();
    release();

    expect(await Promise.all([...failing, waiting])).toMatchObject(Array(4).fill({ email }));
    expect(statuses(REFRESH)).toEqual([200]);
    // Seven in all: three refusals, their three repeats, and the call that waited, which did not
    // go out with the old token.
    expect(statuses('GET /customer')).toEqual([401, 401, 401, 200, 200, 200, 200]);
  });

  it('fails with the refusal of the refresh, and cancels those that waited', async () => {
    const { world, api, statuses, received } = await signedIn();
    world.expireAccessTokens();
    world.expireRefreshTokens();
    const release = world.hold(REFRESH);
    const first = failureOf(api.getUserDetails());
    await received(REFRESH);
    const waiting = failureOf(api.getUserDetails());
    release();

    expect(isRefreshTokenExpiredError(await first)).toBe(true);
    // Status 0 marks a request cancelled on the device, whereas the first call gets the refusal of
    // the refresh itself.
    expect(await waiting).toMatchObject({ name: 'RequestError', status: 0 });
    // One entry means that the first call was not repeated and the waiting one was not sent.
    expect(statuses('GET /customer')).toEqual([401]);
  });

  it('is tried again only once', async () => {
    const { world, api, statuses } = await signedIn();
    world.fail('GET /customer', { status: 401 });
    await expect(api.getUserDetails()).rejects.toMatchObject({ status: 401, path: '/customer' });
    // The refusal outlasts the refresh: 401, then 200 for the refresh, then 401 for the repeat.
    // Another round would lengthen the list.
    expect(statuses('* *')).toEqual([401, 200, 401]);
  });

  it.each(['getUserDetails', 'getOrderInvoice'] as const)(
    'does not bring back a session that ended during the refresh for %s',
    async (endpoint) => {
      const { world, api, storage, received } = await signedIn();
      world.expireAccessTokens();
      const release = world.hold(REFRESH);
      // One argument serves both endpoints: the invoice takes 42 as its id, and `getUserDetails`
      // has no parameter and ignores it.
      const request = failureOf(api[endpoint](42));
      await received(REFRESH);
      // The session ends while the refresh is held, so new tokens arrive for a shopper who has
      // already left. Storing them would sign her in again.
      await storage.deleteTokens();
      release();

      expect(await request).toBeInstanceOf(RequestError);
      expect(storage.accessToken).toBeNull();
    },
  );

  it('leaves no change of hers to be made as the next customer', async () => {
    const { world, api, storage, statuses, received } = await signedIn();
    world.expireAccessTokens();
    const release = world.hold(REFRESH);
    const refused = failureOf(api.setEmailSubscriptionStatus(true));
    await received(REFRESH);
    const waiting = failureOf(api.setEmailSubscriptionStatus(true));
    // Swaps the customer under the held refresh. Repeating the change with whatever token is
    // stored by then would subscribe the wrong person.
    await storage.setData({ email: 'next@example.com', refreshToken: 'next' });
    release();

    expect(await refused).toMatchObject({ status: 401 });
    expect(await waiting).toMatchObject({ status: 0 });
    // The single 401 is the first attempt; neither the refused change nor the waiting one was sent
    // for the next customer.
    expect(statuses('PUT /customer/subscription')).toEqual([401]);
  });
});

it('lets ordinary refusals neither start a renewal nor disturb each other', async () => {
  const { world, api } = await signedIn();
  world.fail('GET /cart/details', { status: 404, error_code: 'OTHER' });
  world.fail('GET /cart/coupon', { status: 401, message: 'Not yours' });

  // `failureOf` makes every outcome a value, so one rejection does not end `Promise.all`, and the
  // results keep the order of the calls.
  const outcomes = await Promise.all(
    [
      api.getShoppingCart(),
      api.verifyEmail('nobody@example.com'),
      api.getShoppingCartAppliedCoupon(),
      api.getUserDetails(),
    ].map(failureOf),
  );
  // The last entry is undefined because `getUserDetails` succeeds beside the three failures.
  expect(outcomes).toMatchObject([
    { error_code: 'OTHER' },
    { status: 404, error_code: '' },
    { message: 'Not yours' },
    undefined,
  ]);
  // A 404 with another code and a 401 on the coupon both leave the tokens alone, so the status by
  // itself does not decide on a renewal.
  expect(world.requests('* /auth/*')).toEqual([]);
});

it('fetches a guest token when none is stored, once a market and language are chosen', async () => {
  const { world, api, storage } = await signedIn();
  await startStore();
  await storage.deleteTokens();
  await api.verifyEmail(email);
  expect(world.requests('POST /auth/token')).toMatchObject([
    { body: { loginType: 'GUEST', market: 'kwt', language: 'ar' } },
  ]);

  const firstRun = await startServices({ firstRun: true });
  await startStore();
  await expect(injectNetworkService().verifyEmail(email)).rejects.toMatchObject({ status: 401 });
  // One request in all: on a first run the 401 leads to no further attempt.
  expect(firstRun.requests()).toHaveLength(1);
});

describe('a lost cart', () => {
  // The code matters as much as the status, since a 404 with the code 'OTHER' starts no renewal.
  const lost = { status: 404, error_code: 'ERROR_CART_NOT_FOUND' };

  it('is cured by a renewed token, even when that takes a refresh too', async () => {
    const { world, api } = await signedIn();
    world.fail('GET /cart/details', { ...lost, once: true });
    world.answer('GET /cart/details', { cart: { id: 7 }, totals: {} });
    // With the access token expired as well, the renewal is itself refused and has to wait for a
    // refresh before it can run again.
    world.expireAccessTokens();

    expect(await api.getShoppingCart()).toEqual({ cart: { id: 7 }, totals: {} });
    // The order is the point: the cart is read again only after the repeated renewal has
    // succeeded, not straight after the refresh.
    expect(world.requests().map(({ status, path }) => `${status} ${path}`)).toEqual([
      '404 /cart/details',
      '401 /auth/token',
      '200 /auth/refreshToken',
      '200 /auth/token',
      '200 /cart/details',
    ]);
  });

  it('fails rather than waits for itself when the renewal gets the same answer', async () => {
    const { world, api } = await signedIn();
    world.loseCarts();
    // The renewal fails with the very error that calls for a renewal. Treated like any other
    // request, it would wait for the promise it is part of and never end.
    world.fail('PUT /auth/token', lost);
    await expect(api.getShoppingCart()).rejects.toMatchObject({ ...lost, path: '/auth/token' });
  });
});

it('carries the personalisation ids on, past a failed write and an answer without them', async () => {
  const { world, api } = await signedIn();
  const route = 'POST /customer/dy/*';
  // The two ids are told apart by position: the user's comes first, the session's second.
  const answerWith = (user: string, session: string) =>
    world.answer(route, { cookies: [{ value: user }, { value: session }] }, { once: true });
  answerWith('A', 'B');
  answerWith('C', 'D');
  // Takes over when the two one-time answers are used up, and brings no cookies.
  world.answer(route, {});

  await api.initDyApiTokens('en');
  // Only the next write fails; later ones work again, which is why a single report is expected at
  // the end.
  jest.spyOn(secureStore, 'setItem').mockRejectedValueOnce(new Error('Keychain is full'));
  await api.trackDyEvent('Add to Cart', {});
  await api.initDyApiTokens('en');
  await api.initDyApiTokens('en');

  const ids = (dyid: string, dy: string) => ({
    body: { user: { dyid, dyid_server: dyid }, session: { dy } },
  });
  // The first call has no ids yet, and the second sends A and B from the first answer. Of C and D
  // only the session D shows up afterwards, and the answer without cookies leaves A and D in place
  // for the fourth call.
  expect(world.requests(route)).toMatchObject([
    ids('', ''),
    ids('A', 'B'),
    ids('A', 'D'),
    ids('A', 'D'),
  ]);
  expect(device.sent.crashReports).toMatchObject([{ message: 'Keychain is full' }]);
});

it('asks for a choice once, though a report is answered meanwhile', async () => {
  const { world, api, received } = await signedIn();
  const route = 'POST /customer/dy/choose';
  await api.initDyApiTokens('en');
  // Keeps the choice open, so that the event's answer comes in while the choice is still awaited.
  const answer = world.hold(route);
  const choice = api.getCustomerDyChoice({
    choices: ['home'],
    locale: 'en',
    userType: 'guest',
    market: 'kwt',
  });
  // Counts the request of `initDyApiTokens` as well as the choice, so the choice is known to be on
  // its way before the event is reported.
  await received(route, 2);
  await api.trackDyEvent('Add to Cart', {});
  answer();
  await choice;
  // Still two, so the event's answer, which may bring ids of its own, did not cause the pending
  // choice to be sent again.
  expect(world.requests(route)).toHaveLength(2);
});
