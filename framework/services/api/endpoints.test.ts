/*
 * Checks what the endpoint methods send and how they read the answers, against a simulated back
 * end. Each test starts its own services, scripts the world's answers, calls an endpoint and then
 * inspects the recorded requests. The table looks at requests alone, while the later tests cover
 * consents, market settings, invoice files and outside services.
 */
import type { RecordedRequest } from '@sandbox/world/Traffic.ts';
import { device, phone } from '@test/kits';
import { startServices } from '@test/services';
import {
  injectGeolocationService,
  injectNetworkService as api,
  injectOlapicService,
  injectSecureUserStorageService,
  injectTamaraService,
} from '../inject';

/**
 * The call is wrapped in a function because services must be started first; a bare promise in the
 * table would run while the tests are still being collected.
 */
type Case = [string, () => Promise<unknown>, Partial<RecordedRequest>];

// Typed text must stay one path segment or one query value. In '../10% off?&#' the slash becomes
// %2F, the percent sign %25 and the question mark %3F, so the text can add neither a segment nor a
// query.
it.each<Case>([
  [
    'a typed coupon',
    () => api().applyShoppingCartCoupon('../10% off?&#'),
    { path: '/cart/coupon/..%2F10%25%20off%3F%26%23', query: {} },
  ],
  ['a typed code', () => api().verifyCheckoutOtp('1&code=2'), { query: { code: '1&code=2' } }],
  [
    "the group programme's phone check",
    () =>
      api().vefifyPhoneWithCode({ phoneNumber: '+965500', code: '1/2', verificationType: 'ilvo' }),
    { path: '/otp/verify/link/phonenumber/%2B965500/code/1%2F2' },
  ],
  [
    'several ids',
    () => api().removeProductsFromWishlist([7, 9]),
    { query: { item_id: ['7', '9'] } },
  ],
  ['an absent cart token', () => api().getCartInfo(null), { path: '/cart', query: {} }],
  [
    'a simple product',
    () => api().addSimpleItemToShoppingCart({ productCode: 'A1' }),
    {
      body: {
        parent_product_sku: 'A1',
        child_product_sku: 'A1',
        quantity: 1,
        product_type: 'simple',
      },
    },
  ],
  [
    'a search with filters',
    () =>
      api().getProductsList(
        'search',
        { 'facets[0].values': 'Rose & gold', query: 'lace' },
        0,
        'srp',
        'bra',
      ),
    {
      query: { page: '0', query: 'lace', 'search-type': 'SRP', 'facets[0].values': 'Rose & gold' },
    },
  ],
  [
    "a promotion's facets",
    () => api().getProductsFiltersV2({ categoryId: '3', searchPromotionId: '8' }),
    { apiVersion: 2, query: { categoryIds: '3', promotionId: '8', 'search-type': 'SRP' } },
  ],
  [
    'a vote',
    () =>
      api().submitProductReviewFeedback({ reviewId: '5', feedback: 'positive', locale: 'en_KW' }),
    {
      query: { locale: 'en_KW' },
      body: { FeedbackType: 'helpfulness', ContentType: 'review', Vote: 'positive' },
    },
  ],
  [
    'a page of no photos',
    () => injectOlapicService().getCustomerMedia({ customerId: '7', pageNumber: 2, count: 0 }),
    {
      path: '/photo-feed/customers/7/media/recent',
      query: { page_number: '2', count: '0', auth_token: '', version: 'v2.2' },
    },
  ],
])('sends %s', async (_case, send, expected) => {
  const world = await startServices();
  world.answer('* *', []);
  // No one answer suits every endpoint, and only the request matters here.
  await Promise.allSettled([send()]);
  // The outer array is exact, so a second request fails the case. `objectContaining` leaves
  // unlisted fields open but compares listed ones in full: `query: {}` shows that an absent cart
  // token leaves no parameter behind.
  expect(world.requests()).toEqual([expect.objectContaining(expected)]);
});

// URL rules resolve '.' and '..' away, and an empty code leaves an empty segment, so each would
// address something other than a coupon.
it.each(['..', '.', ''])('refuses "%s" in a path and sends nothing', async (code) => {
  const world = await startServices();
  await expect(api().applyShoppingCartCoupon(code)).rejects.toMatchObject({
    name: 'RequestError',
    status: 400,
  });
  // The 400 above is therefore made on the device, not by the back end.
  expect(world.requests()).toEqual([]);
});

// A failed answer has no results, yet it gives three consents, all false. In the second case two
// results give two consents, and only the boolean true counts: the text 'true' reads as false.
it.each([
  [{ success: false }, [false, false, false]],
  [
    {
      success: true,
      results: [
        { success: true, value: true },
        { success: true, value: 'true' },
      ],
    },
    [true, false],
  ],
])('reads the consents of %j', async (answer, values) => {
  const world = await startServices();
  world.answer('POST /analytics/exponea', answer);
  const consents = await api().getUserConsentAttributes({ email: 'A@Example.com' });
  expect(consents.map(({ value }) => value)).toEqual(values);
  expect(world.requests()).toMatchObject([{ body: { customer_ids: { email: 'a@example.com' } } }]);
});

it("leaves out a market's lists that arrive as empty texts, and keeps the texts in its records", async () => {
  const world = await startServices();
  const social = { instagram: '' };
  // Written into the world's own configuration, so the answer carries an empty text at the top
  // level and another one inside a record. Only the first may disappear.
  Object.assign(world.marketConfiguration('kwt'), { excludeDeepLinks: '', social });

  const { runtimeData } = await api().getFrontendConfiguration('kwt');
  expect(runtimeData.market_configurations).not.toHaveProperty('excludeDeepLinks');
  expect(runtimeData.market_configurations).toMatchObject({ social });
});

it('downloads an invoice again after a refresh, and keeps no error page', async () => {
  const world = await startServices();
  const storage = injectSecureUserStorageService();
  await storage.ready;
  // Invoice 42 is refused once and then answered, while 43 goes on failing.
  world.fail('GET /customer/invoice/42', { status: 401, once: true });
  world.answer('GET /customer/invoice/42', 'PDF');
  world.fail('GET /customer/invoice/43');

  expect(await api().getOrderInvoice(42)).toMatch(/42\.pdf$/);
  // The last request must carry the token now in storage, which shows that the repeat used the
  // refreshed token and not the refused one.
  expect(world.requests().at(-1)?.headers.authorization).toBe(`Bearer ${storage.accessToken}`);
  await expect(api().getOrderInvoice(43)).rejects.toMatchObject({
    error_code: 'INVOICE_NOT_FOUND_ERROR',
  });
  // The one file belongs to 42; the failed download of 43 left nothing on the phone.
  expect(phone.files.size).toBe(1);
});

it("keeps the shop's token from outside services, and reports only the map's refusals", async () => {
  const world = await startServices();
  // Both services get the same 403, so a difference in the crash reports comes from how each one
  // handles it.
  world.fail('* *', { status: 403 });
  const maps = injectGeolocationService();
  maps.setSecureKeys({ apiKey: 'key', androidSHAFingerprint: 'AB' });

  await expect(
    maps.getLocationByAddress({ address: 'Kuwait+Salmiya', language: 'en' }),
  ).rejects.toMatchObject({ status: 403 });
  await expect(
    injectTamaraService().getTamaraSettings({ merchantId: 'M', country: 'SA', currency: 'SAR' }),
  ).rejects.toMatchObject({ status: 403 });

  const [geocoding, tamara] = world.requests();
  expect(geocoding).toMatchObject({ query: { key: 'key' }, headers: { 'x-android-cert': 'AB' } });
  // The map call has no authorization at all, and the other has the merchant id 'M' as its bearer,
  // so neither carries the shop's token.
  expect([geocoding?.headers.authorization, tamara?.headers.authorization]).toEqual([
    undefined,
    'Bearer M',
  ]);
  // Matching an array also checks its length: one report for the map means the second refusal
  // added none.
  expect(device.sent.crashReports).toMatchObject([
    { level: 'log', fingerprint: ['GeolocationService'] },
  ]);
});
