/*
 * Checks analytics from end to end: each test starts a whole app, feeds it an event, a hook call
 * or an action, and looks at what came out. `sentTo` and `device.sent` show what a kit received,
 * and `bodiesOf` shows the request bodies of one back-end route. Delivery can finish after the
 * dispatch, so the delivery tests put their first check in `waitFor` and look for what must be
 * absent only after it.
 */
import { waitFor } from '@testing-library/react-native';

import { injectSagas } from '@framework/core/registry';
import { setLanguage } from '@framework/core/user/actions';
import { getSHA256 } from '@framework/core/utils/cipher';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { noteOrder } from '@sandbox/data/firstOrders.ts';
import { startApp, type TestApp } from '@test/app';
import { device, sentTo } from '@test/kits';

import * as actions from './model/actions';
import type { AnalyticsEvent } from './model/events';
import { selectAnalyticsCustomerType, selectAnalyticsFirstOrderData } from './model/selectors';
import type { EcommerceItem } from './model/types';

const { member, newcomer } = demoSignIns;
const COLLECT = 'POST /customer/dy/collect';

/**
 * The last two parts of `item_list_name` are what the first test expects back from Exponea as
 * `category_1` and `category_2`. `metadata` is there to show that it does not reach Firebase.
 */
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

/**
 * The type of `route` is taken from `requests` itself, so the two cannot drift apart.
 */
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
    // Read without a wait of its own: this counts on Firebase having been served by the time the
    // Exponea event has arrived.
    const [event] = sentTo('firebase', 'add_to_cart');
    expect(event).toMatchObject({
      ip_address: getSHA256(device.ipAddress),
      items: [{ item_id: 'A1' }],
    });
    // A signed-in customer has an e-mail address, and the `@` in the pattern would catch it
    // anywhere in the event. The other words are the helper fields that went in with the event or
    // its item.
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
    // The same screen again, but in new objects, so the repeat has to be recognised by its values
    // and not by identity.
    await send(app, { name: 'log_screen_view', data: { ...data, params: { ...data.params } } });
    await send(app, { name: 'search', data: { search_term: 'red' } });

    // The search goes in last, so its arrival is the cue for counting the screen views.
    await waitFor(() => expect(sentTo('firebase', 'search')).toHaveLength(1));
    // `toMatchObject` lets objects have further fields but compares the length of arrays, so a
    // list of one also proves that there was no second event.
    expect(sentTo('firebase', 'screen_view')).toMatchObject([{ screen_name: 'SLP|EN|KSA|red' }]);
    expect(sentTo('exponea', 'page_visit')).toMatchObject([{ pageName: 'red' }]);
    expect(sentTo('dynamicYield', 'Keyword Search')).toMatchObject([{ keywords: 'red' }]);
    expect(device.sent.dynamicYield.pageViews).toMatchObject([
      { params: { lng: 'en_SA', type: 'CATEGORY', data: ['red'] } },
    ]);
  });

  test('a field’s message is reported once it is checked, and a reworded one in its old words', async () => {
    const app = await startApp();
    const route = app.onRoute('signIn');
    const touched = { email: true };
    // The hook holds its report back while `isValidating` is true, so this outdated error must
    // leave no trace in the list checked below.
    const outdated = { errors: { email: 'validation.emptyEmail' }, touched, isValidating: true };
    await route.renderHook('useFieldErrorAnalytics', outdated);
    const errors = { email: 'validation.invalidEmail' };
    await route.renderHook('useFieldErrorAnalytics', { errors, touched });
    await waitFor(() =>
      expect(sentTo('firebase', 'e_issuetracker_warnings')).toMatchObject([
        { message: 'Please provide valid email' },
      ]),
    );
  });

  test('a failing tracker is reported and holds up no other event', async () => {
    const app = await startApp();
    // Makes the route that the search event goes through fail; the warning sent after it does not
    // depend on that route.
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
    // The failure ends the delivery of its own event, so the search does not get to Firebase
    // either, while the next event does.
    expect(sentTo('firebase', 'search')).toEqual([]);
    expect(sentTo('firebase', 'e_issuetracker_warnings')).toMatchObject([
      { error_code: 'warning_email' },
    ]);
  });

  // `count` is the number of times each gated event should arrive: once where the market's toggles
  // are on, not at all where they are off.
  test.each([
    ['kwt', 1],
    ['qat', 0],
  ] as const)('the toggles of %s let %i of each gated event through', async (market, count) => {
    const app = await startApp({ market });
    await send(app, { name: 'Search: Page Viewed_app', data: { events: [] } });
    await send(app, { name: 'e_returns_returnrequest_confirmed' });
    await send(app, { name: 'search', data: { search_term: 'red' } });

    // The search is not gated and goes in last, so it marks the end in both markets. Without this
    // wait the case of 0 would prove little, as an empty list matches the next check before
    // anything has been delivered.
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
    // This click has no `decisionId` and no `variationId`, so the hook drops it. The lists of one
    // below show that just the second click was reported.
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
    // The slot counts from one: index 0 becomes `Homepage_sliderBanner_1`.
    expect(sentTo('firebase', 'e_homepage_appslider_button_click')).toMatchObject([
      { category: 'Eid', creative_slot: 'Homepage_sliderBanner_1' },
    ]);
  });
});

describe('the customer', () => {
  test('a slow first-order answer for an earlier e-mail is ignored', async () => {
    const app = await startApp();
    // Gives the member an order, so that her answer makes the customer `repeat` and can be told
    // from the newcomer's `new`.
    noteOrder(app.world, member.email, '1');
    const refresh = (email: string) =>
      app.run(() => injectSagas().refreshUserFirstOrderDataSaga(email));
    // Shows that the member's answer does change the type when it is not overtaken; otherwise the
    // last checks could pass for the wrong reason.
    await refresh(member.email);
    expect(app.select(selectAnalyticsCustomerType)).toBe('repeat');

    const release = app.world.hold('GET /customer/order/first', {
      when: ({ query }) => query.email === member.email,
    });
    // Deliberately not awaited. The member's request is held, the newcomer's starts later and
    // finishes first, and the member's answer then comes in last. It must not turn `new` back into
    // `repeat`.
    const slow = refresh(member.email);
    await refresh(newcomer.email);
    release();
    await slow;
    expect(app.select(selectAnalyticsCustomerType)).toBe('new');
    expect(app.select(selectAnalyticsFirstOrderData)).toBeNull();
  });

  test('a change of language reaches Firebase and her Exponea profile', async () => {
    const app = await startApp();
    await app.dispatch(setLanguage('ar'));
    // The profile holds market and language together, `KWT_ar`, while the Firebase event has the
    // bare language in capitals.
    await waitFor(() =>
      expect(device.sent.exponea.customer?.properties).toMatchObject({ language: 'KWT_ar' }),
    );
    expect(sentTo('firebase', 'e_language_selected')).toMatchObject([
      { language: 'AR', event_language: 'AR' },
    ]);
  });
});
