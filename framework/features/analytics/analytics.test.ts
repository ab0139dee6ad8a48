import { waitFor } from '@testing-library/react-native';

import { container } from '@framework/core/container';
import { injectSagas } from '@framework/core/registry';
import { setLanguage } from '@framework/core/user/actions';
import { getSHA256 } from '@framework/core/utils/cipher';
import { addItemToShoppingCartRequest } from '@framework/features/bag/model/actions';
import { setPreservedOrderData } from '@framework/features/order-confirmation/model/preservedOrders';
import {
  fetchMagazineDetailsRequest,
  fetchMagazineDetailsSuccess,
} from '@framework/features/content/model/actions';
import { fetchProductDetailsPageRequest } from '@framework/features/product-details/model/actions';
import type { OrderRecord } from '@framework/services/api/orders.types';
import { PerformanceService } from '@framework/services/firebase/PerformanceService';
import { injectNetworkService } from '@framework/services/inject';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { noteOrder } from '@sandbox/data/firstOrders.ts';
import { startApp, type TestApp } from '@test/app';
import { device } from '@test/kits';

import * as actions from './model/actions';
import type { AnalyticsEvent } from './model/events';
import { selectAnalyticsCustomerType, selectSentOrderIds } from './model/selectors';
import type { EcommerceItem } from './model/types';

const { member, newcomer } = demoSignIns;
const COLLECT = 'POST /customer/dy/collect';

const item: EcommerceItem = {
  item_id: 'A1',
  item_brand: 'Halvenor',
  item_variant: 'A1-S',
  item_stock: true,
  price: 12.3456,
  discount: 0,
  discounted: false,
  quantity: 2,
  item_list_id: '11',
  item_list_name: 'PLP|EN|KWT|Lingerie|Bras',
  metadata: { style_code: 'A', sku: 'A1-S' },
};

const send = (app: TestApp, event: AnalyticsEvent) =>
  app.dispatch(actions.sendAnalyticsEvent(event));

const sentTo = (tracker: 'firebase' | 'exponea' | 'dynamicYield', name: string) =>
  device.sent[tracker].events.filter((event) => event.name === name).map(({ params }) => params);

const bodiesOf = (app: TestApp, route: Parameters<TestApp['world']['requests']>[0]) =>
  app.world.requests(route).map(({ body }) => body);

describe('delivery', () => {
  test('an add to the bag reaches Firebase with hashed identity only, and Exponea with its list', async () => {
    const app = await startApp({ customer: member.email });
    const pageData = { name: 'productDetail', trackingScreenName: 'PDP|EN|KWT|' };
    await send(app, {
      name: 'add_to_cart',
      data: { items: [item], pageData, itemSizeNames: ['S'] },
    });

    await waitFor(() =>
      expect(sentTo('exponea', 'cart_update')).toMatchObject([
        {
          action: 'add',
          market: 'KWT',
          category_1: 'Lingerie',
          category_2: 'Bras',
          page_type: 'Product Details',
          size: 'S',
        },
      ]),
    );
    const [event] = sentTo('firebase', 'add_to_cart');
    expect(event).toMatchObject({
      ip_address: getSHA256(device.ipAddress),
      items: [{ item_id: 'A1' }],
    });
    expect(JSON.stringify(event)).not.toMatch(/pageData|itemSizeNames|metadata|@/);
  });

  test('a screen is reported once, and a search through the kit where the back end is off', async () => {
    const app = await startApp({ market: 'sau' });
    const data = {
      currentRouteKey: 'productList',
      routeHistory: [],
      params: { categoryId: 'search', searchQuery: 'red' },
    };
    await send(app, { name: 'log_screen_view', data });
    await send(app, { name: 'log_screen_view', data: { ...data, params: { ...data.params } } });
    await send(app, { name: 'search', data: { search_term: 'red' } });

    await waitFor(() => expect(sentTo('firebase', 'search')).toHaveLength(1));
    expect(sentTo('firebase', 'screen_view')).toMatchObject([{ screen_name: 'SLP|EN|KSA|red' }]);
    expect(sentTo('exponea', 'page_visit')).toMatchObject([{ pageName: 'red' }]);
    expect(sentTo('dynamicYield', 'Keyword Search')).toMatchObject([{ keywords: 'red' }]);
    expect(device.sent.dynamicYield.pageViews).toMatchObject([
      { params: { lng: 'en_SA', type: 'CATEGORY', data: ['red'] } },
    ]);
  });

  test("an article's page view waits for that article", async () => {
    const app = await startApp();
    const params = { page: 'magazine', url: 'second' };
    const arrive = (id: number, url: string) =>
      app.dispatch(
        fetchMagazineDetailsSuccess(
          { page: params.page, url, magazineDetails: { id, name: '', slogan: '' } },
          { reducerId: url },
        ),
      );
    app.world.hold('GET *');
    await app.dispatch(fetchMagazineDetailsRequest(params));
    await send(app, {
      name: 'log_screen_view',
      data: { currentRouteKey: 'magazineDetails', routeHistory: [], params },
    });
    await arrive(1, 'first');
    await arrive(2, 'second');

    await waitFor(() =>
      expect(bodiesOf(app, `${COLLECT}/pageview`)).toMatchObject([
        { context: { page: { type: 'POST', data: ['2'] } } },
      ]),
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
    await send(app, {
      name: 'log_screen_view',
      data: { currentRouteKey: 'productDetail', routeHistory: [], params: { sku: EXAMPLE.sized } },
    });
    await open(EXAMPLE.reduced);
    await open(EXAMPLE.sized);

    await waitFor(() =>
      expect(bodiesOf(app, `${COLLECT}/pageview`)).toMatchObject([
        { context: { page: { type: 'PRODUCT', data: [expect.stringContaining(EXAMPLE.sized)] } } },
      ]),
    );
  });

  test('a field’s message that was reworded is reported in its old words', async () => {
    const app = await startApp();
    await app.onRoute('signIn').renderHook('useFieldErrorAnalytics', {
      errors: { email: 'validation.invalidEmail' },
      touched: { email: true },
    });
    await waitFor(() =>
      expect(sentTo('firebase', 'e_issuetracker_warnings')).toMatchObject([
        { message: 'Please provide valid email' },
      ]),
    );
  });

  test('a failing tracker is reported and holds up no other event', async () => {
    const app = await startApp();
    app.world.fail(`${COLLECT}/event`);
    await send(app, { name: 'search', data: { search_term: 'red' } });
    await send(app, {
      name: 'e_warning_fieldnameisrequired',
      data: { error_code: 'warning_email' },
    });

    await waitFor(() =>
      expect(device.sent.crashReports).toContainEqual(
        expect.objectContaining({ message: 'Analytics HTTP error', level: 'warning' }),
      ),
    );
    expect(sentTo('firebase', 'search')).toEqual([]);
    expect(sentTo('firebase', 'e_issuetracker_warnings')).toMatchObject([
      { error_code: 'warning_email' },
    ]);
  });

  test.each([
    ['kwt', 1],
    ['qat', 0],
  ] as const)('the toggles of %s let %i of each gated event through', async (market, count) => {
    const app = await startApp({ market });
    await send(app, { name: 'Search: Page Viewed_app', data: { events: [] } });
    await send(app, { name: 'e_returns_returnrequest_confirmed' });
    await send(app, { name: 'search', data: { search_term: 'red' } });

    await waitFor(() => expect(sentTo('firebase', 'search')).toHaveLength(1));
    await waitFor(() =>
      expect(bodiesOf(app, 'POST /insights/event/algolia')).toEqual(
        Array(count).fill({ device_id: device.uniqueId, events: [] }),
      ),
    );
    expect(sentTo('firebase', 'e_returns_returnrequest_confirmed')).toHaveLength(count);
  });

  test('a tap on a personalised banner is an event and an engagement', async () => {
    const app = await startApp();
    const { result } = await app.renderHook('useBannerAnalytics', { pageName: 'Eid' });
    result.current.onBannerButtonClick({ originType: 'sliderBanner', index: 0 });
    result.current.onBannerButtonClick({
      originType: 'sliderBanner',
      index: 0,
      decisionId: 'd',
      variationId: 7,
    });

    await waitFor(() =>
      expect(bodiesOf(app, `${COLLECT}/engagement`)).toMatchObject([
        { engagements: [{ type: 'CLICK', decisionId: 'd', variations: [7] }] },
      ]),
    );
    expect(sentTo('firebase', 'e_homepage_appslider_button_click')).toMatchObject([
      { category: 'Eid', creative_slot: 'Homepage_sliderBanner_1' },
    ]);
  });
});

describe('the customer', () => {
  test("a sign-in reports the guest's bag once, even when it ends before the bag is read", async () => {
    const app = await startApp();
    await app.request(
      addItemToShoppingCartRequest({
        productCode: EXAMPLE.simple,
        productVariantCode: EXAMPLE.simple,
        type: 'simple',
      }),
    );
    const guestBag = await injectNetworkService().getShoppingCart();
    const release = app.world.hold('GET /cart/details', { once: true });
    app.world.answer('GET /cart/details', guestBag, { once: true });
    await app.run(() =>
      injectSagas().userAuthSaga({
        loginType: 'MAGENTO',
        credentials: { userName: member.email, userPassword: member.password },
      }),
    );
    release();

    await waitFor(() =>
      expect(sentTo('firebase', 'add_to_cart')).toMatchObject([{ hem: getSHA256(member.email) }]),
    );
    expect(device.sent.firebase.userProperties).toMatchObject({ user_type: 'Logged in' });
  });

  test('a slow first-order answer for an earlier e-mail is ignored', async () => {
    const app = await startApp();
    noteOrder(app.world, member.email, '1');
    const refresh = (email: string) =>
      app.run(() => injectSagas().refreshUserFirstOrderDataSaga(email));
    await refresh(member.email);
    expect(app.select(selectAnalyticsCustomerType)).toBe('repeat');

    const release = app.world.hold('GET /customer/order/first', {
      when: ({ query }) => query.email === member.email,
    });
    const slow = refresh(member.email);
    await refresh(newcomer.email);
    release();
    await slow;
    expect(app.select(selectAnalyticsCustomerType)).toBe('new');
  });

  test('a change of language reaches Firebase and her Exponea profile', async () => {
    const app = await startApp();
    await app.dispatch(setLanguage('ar'));
    await waitFor(() =>
      expect(device.sent.exponea.customer?.properties).toMatchObject({ language: 'KWT_ar' }),
    );
    expect(sentTo('firebase', 'e_language_selected')).toMatchObject([
      { language: 'AR', event_language: 'AR' },
    ]);
  });
});

test('an order is reported once, and only when it can be reported in full', async () => {
  const app = await startApp();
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

  await report();
  expect(device.sent.crashReports).toContainEqual(
    expect.objectContaining({ message: 'Purchase event error' }),
  );
  expect(app.select(selectSentOrderIds)).toEqual([]);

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
  await Promise.all([report(), report()]);

  await waitFor(() =>
    expect(sentTo('exponea', 'purchase_item')).toMatchObject([
      { purchase_id: 'KW007', total_price: 20 },
    ]),
  );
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
  expect(sentTo('firebase', 'snap_purchase')).toMatchObject([{ e_number_items: 2, value: 21 }]);
  expect(sentTo('exponea', 'purchase')).toMatchObject([{ total_price_without_tax: 20 }]);
});

test("a flow's trace stops at its last metric, and a cancelled one never", async () => {
  const app = await startApp();
  // The brand's set-up leaves tracing off.
  container.bind('PerformanceService', () => new PerformanceService());
  const stopped = () =>
    device.sent.firebase.traces
      .filter(({ name, isStopped }) => isStopped && !name.startsWith('HomePage'))
      .map(({ name }) => name);
  for (const flow of ['ClickAndCollectPage', 'DepartmentPage', 'CategoryPage'] as const)
    await app.dispatch(actions.startMeasureFlowPerformance(flow));

  await app.dispatch(actions.cancelMeasureFlowPerformance('CategoryPage'));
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
