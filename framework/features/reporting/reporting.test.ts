/*
 * Checks the reporting sagas against a running app: each test starts its own app, drives it by
 * dispatched actions or by sagas run directly, then reads what left it, as requests in app.world
 * or as events in device.sent. The cases turn on timing: data that arrives in the wrong order, a
 * bag read that ends late, reports that run twice. One-element arrays in toMatchObject also prove
 * that nothing was sent twice, since the length has to match.
 */
import { container } from '@framework/core/container';
import { injectSagas } from '@framework/core/registry';
import { getSHA256 } from '@framework/core/utils/cipher';
import * as actions from '@framework/features/analytics/model/actions';
import { selectSentOrderIds } from '@framework/features/analytics/model/selectors';
import { addItemToShoppingCartRequest } from '@framework/features/bag/model/actions';
import {
  fetchMagazineDetailsRequest,
  fetchMagazineDetailsSuccess,
} from '@framework/features/content/model/actions';
import { setPreservedOrderData } from '@framework/features/order-confirmation/model/preservedOrders';
import { fetchProductDetailsPageRequest } from '@framework/features/product-details/model/actions';
import type { OrderRecord } from '@framework/services/api/orders.types';
import { PerformanceService } from '@framework/services/firebase/PerformanceService';
import { injectNetworkService } from '@framework/services/inject';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { startApp, type TestApp } from '@test/app';
import { device, sentTo } from '@test/kits';
import { waitFor } from '@testing-library/react-native';

const { member } = demoSignIns;

const pageViews = (app: TestApp) =>
  app.world.requests('POST /customer/dy/collect/pageview').map(({ body }) => body);

test("an article's page view waits for that article", async () => {
  const app = await startApp();
  const params = { page: 'magazine', url: 'second' };
  // The url is the reducerId as well, which keeps the two articles apart.
  const arrive = (id: number, url: string) =>
    app.dispatch(
      fetchMagazineDetailsSuccess(
        { page: params.page, url, magazineDetails: { id, name: '', slogan: '' } },
        { reducerId: url },
      ),
    );
  // Holds back the GET answers, so that the articles arrive only through the two dispatches below.
  app.world.hold('GET *');
  await app.dispatch(fetchMagazineDetailsRequest(params));
  await app.dispatch(
    actions.sendAnalyticsEvent({
      name: 'log_screen_view',
      data: { currentRouteKey: 'magazineDetails', routeHistory: [], params },
    }),
  );
  // The article that was not asked for comes first. A saga that took the first success would
  // report 1, while the expected data is ['2'].
  await arrive(1, 'first');
  await arrive(2, 'second');

  await waitFor(() =>
    expect(pageViews(app)).toMatchObject([{ context: { page: { type: 'POST', data: ['2'] } } }]),
  );
});

test("a product's page view waits for that product, not for the first to arrive", async () => {
  const app = await startApp();
  const open = (sku: string) =>
    app.request(
      fetchProductDetailsPageRequest(
        { sku },
        { stateBranchName: 'productDetails', reducerId: sku },
      ),
    );
  await app.dispatch(
    actions.sendAnalyticsEvent({
      name: 'log_screen_view',
      data: { currentRouteKey: 'productDetail', routeHistory: [], params: { sku: EXAMPLE.sized } },
    }),
  );
  // The other product is loaded first; only the second one matches the sku in the screen's params.
  await open(EXAMPLE.reduced);
  await open(EXAMPLE.sized);

  await waitFor(() =>
    expect(pageViews(app)).toMatchObject([
      { context: { page: { type: 'PRODUCT', data: [expect.stringContaining(EXAMPLE.sized)] } } },
    ]),
  );
});

test("a sign-in reports the guest's bag once, even when it ends before the bag is read", async () => {
  const app = await startApp();
  await app.request(
    addItemToShoppingCartRequest({
      productCode: EXAMPLE.simple,
      productVariantCode: EXAMPLE.simple,
      type: 'simple',
    }),
  );
  // Read before the sign-in, so that the held request can answer with the guest's bag although the
  // user has changed by then.
  const guestBag = await injectNetworkService().getShoppingCart();
  const release = app.world.hold('GET /cart/details', { once: true });
  app.world.answer('GET /cart/details', guestBag, { once: true });
  await app.run(() =>
    injectSagas().userAuthSaga({
      loginType: 'MAGENTO',
      credentials: { userName: member.email, userPassword: member.password },
    }),
  );
  // The sign-in saga has ended by now with the bag still unread, and from here on the bag can
  // arrive.
  release();

  // The event carries the hash of the member's email, although the bag was filled as a guest.
  await waitFor(() =>
    expect(sentTo('firebase', 'add_to_cart')).toMatchObject([{ hem: getSHA256(member.email) }]),
  );
  expect(device.sent.firebase.userProperties).toMatchObject({ user_type: 'Logged in' });
});

test('an order is reported once, and only when it can be reported in full', async () => {
  const app = await startApp();
  // Two units at 10 make the subtotal of 20, and the tax of 1 brings the grand total to 21; the
  // expected values below rest on these.
  const prices = { original_price: 12, price_incl_tax: 10, base_price: 10, price: 10 };
  const order: OrderRecord = {
    id: '7',
    number: 'KW007',
    items: [
      {
        id: 1,
        name: 'Slip',
        product_code: 'A1',
        ordered_variant: { product_code: 'A1-S' },
        totals: { qty_ordered: 2, ...prices },
      },
    ],
    totals: { base_grand_total: 21, subtotal_incl_tax: 20, tax_amount: 1, discount_amount: -4 },
    extension_attributes: {
      shipping_assignments: [
        {
          shipping: {
            method: 'store',
            extension_attributes: { click_and_collect_type: 'ship_to_store' },
          },
        },
      ],
    },
  };
  const report = () => app.run(() => injectSagas().sendPurchaseEventSaga('7', order));

  // No order data is preserved yet, so this first report ends in a crash report. The order must
  // not be stored as sent, or the later reports would have nothing left to do.
  await report();
  expect(device.sent.crashReports).toContainEqual(
    expect.objectContaining({ message: 'Purchase event error' }),
  );
  expect(app.select(selectSentOrderIds)).toEqual([]);

  // The key A1A1-S is the product code A1 followed by the variant code A1-S; its list id 11 comes
  // back below in item_category_ids.
  await app.dispatch(
    setPreservedOrderData({
      orderId: '7',
      data: {
        listAttributesForProducts: { 'A1A1-S': { itemListId: '11' } },
        selectedPaymentMethod: {
          code: 'checkout_com_upapi_vault',
          title: '',
          icon: '',
          willBeFullyOrPartiallyPaid: true,
          partialAmountToPay: 0,
        },
        isPartiallyPaidByEGiftCard: true,
        isTotallyPaidByEGiftCard: false,
        giftCardData: { hps_redeemed_amount: 5 },
        promoCode: null,
        ilvoOstrellePoints: 0,
        firstTimeTransactionValue: 'true',
      },
    }),
  );
  // Run side by side, so the second report starts before the first is done, and still one event of
  // each kind may come out.
  await Promise.all([report(), report()]);

  await waitFor(() =>
    expect(sentTo('exponea', 'purchase_item')).toMatchObject([
      { purchase_id: 'KW007', total_price: 20 },
    ]),
  );
  // The discount of -4 is reported as 4, and the partial payment by gift card shows as _eGiftCard
  // at the end of the payment type.
  expect(sentTo('firebase', 'purchase')).toMatchObject([
    {
      transaction_id: 'KW007',
      total_discount: 4,
      shipping_tier: 'Click and Collect',
      payment_type: 'Credit/Debit card_eGiftCard',
      first_time_transaction: 'true',
      item_category_ids: '["11"]',
    },
  ]);
  // Counts units, not lines: one line with qty_ordered 2 gives 2.
  expect(sentTo('firebase', 'snap_purchase')).toMatchObject([{ e_number_items: 2, value: 21 }]);
  expect(sentTo('exponea', 'purchase')).toMatchObject([{ total_price_without_tax: 20 }]);
  expect(device.sent.firebase.userProperties).toMatchObject({
    user_type: 'Guest',
    user_hashed_email: null,
  });
});

test("a flow's trace stops at its last metric, and a cancelled one never", async () => {
  const app = await startApp();
  // The brand's set-up leaves tracing off.
  container.bind('PerformanceService', () => new PerformanceService());
  // Leaves out the home page's traces, which these flows do not concern. Names keep the order of
  // the traces array, so ClickAndCollectPage stands first at the end although it stops last.
  const stopped = () =>
    device.sent.firebase.traces
      .filter(({ name, isStopped }) => isStopped && !name.startsWith('HomePage'))
      .map(({ name }) => name);
  for (const flow of ['ClickAndCollectPage', 'DepartmentPage', 'CategoryPage'] as const)
    await app.dispatch(actions.startMeasureFlowPerformance(flow));

  // Cancelled before any metric is marked, so its name must not turn up in either list below.
  await app.dispatch(actions.cancelMeasureFlowPerformance('CategoryPage'));
  // One metric is not enough for this flow: ClickAndCollectPage runs on until its stores are
  // marked as loaded too.
  await app.dispatch(
    actions.markFlowPerformanceMetricAsCompleted('click_and_collect_map_rendered'),
  );
  await app.dispatch(actions.markFlowPerformanceMetricAsCompleted('categories_page_loaded'));
  await waitFor(() => expect(stopped()).toEqual(['DepartmentPage']));

  await app.dispatch(
    actions.markFlowPerformanceMetricAsCompleted('click_and_collect_stores_loaded'),
  );
  await waitFor(() => expect(stopped()).toEqual(['ClickAndCollectPage', 'DepartmentPage']));
});
