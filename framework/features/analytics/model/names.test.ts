/*
 * Pins the exact names and payload values that the analytics builders produce, from event, screen
 * and list names to item categories, payment names, filters and banner events. One setup binds the
 * services with Arabic as the locale and a small text table for each language, and the tests then
 * call the builders directly. Results are compared with literals, so changing a literal here means
 * changing what the reports receive.
 */
import { container } from '@framework/core/container';
import { initServices } from '@framework/services/initServices';

import { behaviouralEventNames } from './eventNames/behavioural';
import * as features from './eventNames/features';
import { generalEventNames } from './eventNames/general';
import { plendorEventNames } from './eventNames/plendor';
import {
  algoliaEventNames,
  dyEventNames,
  ecommerceEventNames,
  exponeaEventNames,
} from './eventNames/services';
import {
  prepareAnalyticsItemCategories,
  prepareAnalyticsItemCategoryIds,
  prepareAnalyticsItemIdsFromArray,
} from './itemCategories';
import { changeAnalyticsItemListNamePrefix } from './listNames';
import { getAnalyticsPaymentMethodName, prepareDynamicEventName } from './methodNames';
import { prepareBannerEvent } from './payloads/banners';
import { transformCheckoutCartTokenErrorCode } from './payloads/errors';
import { createFilterSearchProductPayload, getProductFiltersForAlgolia } from './payloads/search';
import { prepareScreenTrackingData, type ScreenNamingInput } from './screenNames';
import type { BannerInteraction } from './types';

// The container is emptied first, so no binding made earlier in the same process takes part. The
// locale is Arabic while the English table has its own words, so a screen name built from the
// current language would show Arabic text and fail.
beforeAll(() => {
  container.unbindAll();
  // The Instagram text exists under two keys on purpose: the screen case below expects '#old', the
  // one under reported, although navigation holds '#new'.
  const texts = (notificationInbox: string) => ({
    translation: {
      navigation: { notificationInbox, instagramFeedCategory: '#new' },
      reported: { navigation: { instagramFeedCategory: '#old' } },
    },
  });
  initServices({
    crashlyticService: { sentryConfig: {} },
    localeService: {
      locale: 'ar',
      translations: { en: texts('Notifications'), ar: texts('الإشعارات') },
    },
  });
});

test('no event name is in two classes', () => {
  const sets = [
    generalEventNames,
    behaviouralEventNames,
    plendorEventNames,
    algoliaEventNames,
    dyEventNames,
    ecommerceEventNames,
    exponeaEventNames,
    ...Object.values(features),
  ];
  const names = sets.flatMap((set): string[] => [...set]);
  // Each class is itself a set and cannot repeat a name, so a smaller size here means that two
  // classes share one.
  expect(new Set(names).size).toBe(names.length);
  // Fixes the sizes of the general, behavioural, plendor and algolia sets, in the order of the
  // array above. Adding or removing a name in one of them means changing its number here, and
  // reordering the array breaks the check.
  expect(sets.slice(0, 4).map(({ size }) => size)).toEqual([76, 117, 44, 12]);
});

// Each row holds the route, the extra input, the expected class and the expected name. The class
// stops at the top category while the name goes deeper: 'Lingerie > Bras' gives a class ending in
// Lingerie and a name ending in Lingerie|Bras. That row also shows the category name from the
// metadata winning over the Arabic text in categoryId.
test.each<[string, Partial<ScreenNamingInput>, string, string]>([
  ['mainHome', {}, 'Homepage|AR|KWT', 'Homepage|AR|KWT'],
  [
    'productList',
    { params: { categoryId: 'search', searchQuery: 'red' } },
    'SLP|AR|KWT',
    'SLP|AR|KWT|red',
  ],
  [
    'productList',
    {
      params: {
        categoryId: 'viewAll_أ > ب',
        analyticsMetadata: { categoryName: 'Lingerie > Bras' },
      },
    },
    'PLP|AR|KWT|Lingerie',
    'PLP|AR|KWT|Lingerie|Bras',
  ],
  [
    'productDetail',
    { params: { name: 'Slip', category: 'Sleep/Slips' } },
    'PDP|AR|KWT|Sleep',
    'PDP|AR|KWT|Sleep|Slips|Slip',
  ],
  ['productDetail', {}, 'PDP|AR|KWT|', 'PDP|AR|KWT|'],
  ['secureCheckout', {}, 'Pre-checkout|AR|KWT', 'Pre-checkout|AR|KWT|signin/register'],
  [
    'billingAddress',
    { routeHistory: ['secureCheckout'] },
    'Checkout|AR|KWT',
    'Checkout|AR|KWT|Billing Address',
  ],
  ['orderConfirmation', {}, 'Purchase|AR|KWT', 'Purchase|AR|KWT'],
  ['instagramFeedCategory', {}, 'Instagram|AR|KWT', 'Instagram|AR|KWT|#old'],
  [
    'notificationInbox',
    { navigatorKey: 'myAccount', userIsAuthorized: true },
    'Account|AR|KWT',
    'Account|AR|KWT|Notifications|Signedin|NotificationsNotEnabled',
  ],
])('names the screen %s in English', (currentRouteKey, input, screen_class, screen_name) => {
  // The row's input is spread last, so a row may replace the shared locale or country. The country
  // goes in as 'kwt' and is expected in capitals.
  expect(
    prepareScreenTrackingData({ currentRouteKey, locale: 'ar', countryCode: 'kwt', ...input }),
  ).toEqual({ screen_class, screen_name });
});

// Covers a name whose first part is replaced, a name without a page prefix that gains one, and a
// single word that stays as it is.
test.each([
  ['PLP|EN|KWT|Bras', 'SLP|EN|KWT|Bras'],
  ['EN|KWT|Wishlist', 'SLP|EN|KWT|Wishlist'],
  ['Wishlist', 'Wishlist'],
])('changes the prefix of %s', (name, changed) => {
  expect(changeAnalyticsItemListNamePrefix(name, 'SLP')).toBe(changed);
});

// Words also split where the case changes, so 'eGiftCard' becomes e_gift_card. '34B' splits into
// 34_b but '21st' stays whole, and the apostrophe and Arabic letters are kept.
test.each([
  ['Credit/Debit card', 'credit_debit_card'],
  ['KNET_eGiftCard', 'knet_e_gift_card'],
  ["Women's XLBras 34B 21st", "women's_xl_bras_34_b_21st"],
  ['حمالات الصدر', 'حمالات_الصدر'],
])('makes an event name of %s', (text, words) => {
  expect(prepareDynamicEventName('e_categoryfilter', text)).toBe(`e_categoryfilter_${words}`);
});

test('describes the categories and ids of items', () => {
  const search = { item_list_name: 'SLP|EN|KWT|Search' };
  expect(prepareAnalyticsItemCategories('viewAll_Sleep/Robes')).toEqual({
    item_category: 'viewAll_Sleep/Robes',
    item_category2: 'Sleep',
    item_category3: 'Robes',
  });
  // Two items from the same list give one plain text, as the repeat is merged. Two different
  // values give a JSON array, in which an item without a list name counts as recommendations.
  expect(prepareAnalyticsItemCategoryIds([search, search])).toBe('search');
  expect(prepareAnalyticsItemCategoryIds([search, {}])).toBe('["search","recommendations"]');
  // With categorisations the list names are not used. The first line has ids at levels 1 and 2 and
  // reports '2', the first id at the deeper level; the empty second line adds nothing.
  expect(
    prepareAnalyticsItemCategoryIds(
      [{}, {}],
      [
        [
          { id: '1', level: 1 },
          { id: '2', level: 2 },
          { id: '3', level: 2 },
        ],
        [],
      ],
    ),
  ).toBe('["2"]');
  // The brackets and quotes of the JSON text add four characters, so 96 make exactly 100 and pass.
  // With 97 the total is 101, and the whole value is replaced rather than cut.
  expect(prepareAnalyticsItemIdsFromArray(['x'.repeat(96)])).toHaveLength(100);
  expect(prepareAnalyticsItemIdsFromArray(['x'.repeat(97)])).toBe('string too long');
});

test('names payments, filters and carts', () => {
  const paymentMethod = { code: 'tamara', title: 'Tamara' };
  expect(getAnalyticsPaymentMethodName({ paymentMethod, isPartiallyPaidByEGiftCard: true })).toBe(
    'Tamara_eGiftCard',
  );
  // With both flags set, full payment by gift card wins and the title of the other method
  // disappears.
  expect(
    getAnalyticsPaymentMethodName({
      paymentMethod,
      isPartiallyPaidByEGiftCard: true,
      isTotallyPaidByEGiftCard: true,
    }),
  ).toBe('eGiftCard');

  // The empty size filter is left out for Algolia but still appears in filter_category, under its
  // facet name. Price has no facet title and goes by its key.
  const filters = { size: [], price: ['[gte]5', '[lt]10'] };
  expect(getProductFiltersForAlgolia(filters)).toEqual(['[app_price: ">=5","<10"]']);
  expect(
    createFilterSearchProductPayload(filters, {
      facetTitles: [{ facetId: 'size', title: '', name: 'Size' }],
    }),
  ).toEqual({ filter_category: 'Size/price', filter_value: '[gte]5,[lt]10' });

  expect(transformCheckoutCartTokenErrorCode('secret')).toMatch(/^cartToken_[\da-f]{64}$/);
});

// Each row lists the fields that differ from the shared click, then the event name without its
// e_homepage_ start and the data to check. A row without a name expects null.
test.each<[Partial<BannerInteraction>, string?, object?]>([
  [
    { originType: 'imageBanner', interactionType: 'swipe', header: '' },
    'appslider_swipe',
    { promotion_id: 'Home_imageBanner_no header' },
  ],
  [
    { originType: 'sliderBanner' },
    'appslider_button_click',
    {
      creative_name: 'Home_sliderBanner_Summer',
      creative_slot: 'Home_sliderBanner_3',
      button_name: 'no button name',
    },
  ],
  [
    { originType: 'expandableBanner', elementType: 'expandButton' },
    'expandablebanner_expand',
    { creative_name: 'Home_expandableBanner_+' },
  ],
  [
    { originType: 'shopByCategory' },
    'shopbycategory_click',
    { promotion_id: 'Home_shopByCategory' },
  ],
  [
    { originType: 'videoBanner', elementType: 'card', elementName: 'Film' },
    'videobanner_click',
    { creative_name: 'Eid_videoBanner_Film' },
  ],
  [{ originType: 'sliderBanner', elementType: 'internalRedirectCta' }],
  [{ originType: 'collectionGrid' }],
])('reports the banner interaction %j', (fields, ...[name, data]) => {
  // The shared index of 2 is why the slider row expects slot 3.
  const event = prepareBannerEvent({
    screenName: 'homepage',
    screenClassType: 'Home',
    campaignPageName: 'Eid',
    interactionType: 'click',
    header: 'Summer',
    index: 2,
    ...fields,
  });
  expect(event).toEqual(
    name ? { name: `e_homepage_${name}`, data: expect.objectContaining(data) } : null,
  );
});
