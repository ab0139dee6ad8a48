/*
 * Derives the screen class and screen name that are tracked for the current route.
 * `prepareScreenTrackingData` tests the special cases first, namely photo feed media, product
 * lists, the product page and categories, then routes that are navigators themselves, and names
 * the rest after their navigator. Apart from the product page, the branches end in
 * `prepareTrackingData`, which starts the name with the class. Route parameters are read through
 * `readParam`, so a value of the wrong type counts as missing.
 */
import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import type { RouteData } from '@framework/core/navigation/getRouteData';
import {
  navigatorNames,
  navigatorsList,
  screenMap,
  screenNameOverridesMap,
} from '@framework/core/navigation/screenNames';
import { toSentenceCase } from '@framework/core/utils/text';

import { getScreenNameInEnglish } from './englishNames';
import { prepareAnalyticsCategoryIdsArray } from './itemCategories';
import { joinNameParts, NAME_SEPARATOR } from './listNames';

export interface ScreenNamingInput extends Partial<RouteData> {
  locale: string;
  countryCode: string;
  userIsAuthorized?: boolean;
  notificationPermissionStatus?: boolean;
}

export interface ScreenTrackingData {
  screen_class: string;
  screen_name: string;
}

type Params = RouteData['params'];

const CHECKOUT_ROUTES = ['secureCheckout', 'secureCheckoutDeliveryMethod'];
const PRODUCT_LIST_ROUTES = ['productList', 'noStackAnimationProductList'];
const PHOTO_FEED_ROUTES = [
  'instagramFeedCategory',
  'instagramFeedCategoriesMedia',
  'instagramFeedExploringStyle',
  'instagramFeedReportPhoto',
  'instagramFeedReportPhotoSuccess',
];
const REVIEW_ROUTES = [
  'reviewGeneralRating',
  'secondaryRating',
  'questionnaire',
  'writingReviewSummary',
  'photoAddition',
  'reviewSubmission',
  'reviewSubmissionFailure',
  'reviewListSubmissionSuccess',
];

/** Any route may come by, so a parameter is read without trusting its shape. */
export function readParam(params: Params, ...path: string[]): string | undefined {
  // Walks down one key at a time and gives undefined as soon as a step is not an object, where
  // `Reflect.get` would throw. A number at the end of the path also counts as missing, as only
  // strings are returned.
  const value = path.reduce<unknown>(
    (record, key) => (record && typeof record === 'object' ? Reflect.get(record, key) : undefined),
    params,
  );
  return typeof value === 'string' ? value : undefined;
}

export function getListCategories(params: Params) {
  // An empty category name falls through to the id. When the id is absent too, the result is
  // undefined, not an empty list.
  const path =
    readParam(params, 'analyticsMetadata', 'categoryName') || readParam(params, 'categoryId');
  return path === undefined ? undefined : prepareAnalyticsCategoryIdsArray(path);
}

export const getScreenClassType = (screenName = '') => screenName.split(NAME_SEPARATOR)[0] ?? '';

/**
 * An override wins even when it is an empty string, because of `??`; the later sources are skipped
 * when empty.
 */
const getScreenTitle = (route: string) =>
  screenNameOverridesMap[route] ??
  (navigatorNames[route] ||
    getScreenNameInEnglish(route) ||
    screenMap[route] ||
    toSentenceCase(route));

/**
 * The first match wins, so the order matters. `secureCheckout` is also in `CHECKOUT_ROUTES` and
 * must be tested before them to give 'Pre-checkout', and an order confirmation with checkout in
 * its history can give 'Purchase' only because that test comes earlier.
 */
function getNavigatorTitle(navigator: string, route: string, history: string[]) {
  if (route === 'detailedProductReview') return 'PDP';
  if (REVIEW_ROUTES.includes(route)) return 'Review';
  if (PHOTO_FEED_ROUTES.includes(route)) return 'Instagram';
  if (route === 'magazineDetails') return 'Magazine';
  if (navigator === 'shoppingCartNavigator' && route === 'shoppingCartCoupon') return 'Cart';
  if (route === 'secureCheckout') return 'Pre-checkout';
  if ([route, ...history].includes('helpSupport')) return 'Help';
  if (history.includes('productDetail')) return 'FAQ-Delivery';
  if (navigator === 'mainHome' && route === 'orderDetails') return 'Account';
  if (route === 'orderConfirmation') return 'Purchase';
  // An empty route skips the checkout test even if the history holds a checkout route.
  if (route && [route, ...history].some((name) => CHECKOUT_ROUTES.includes(name)))
    return 'Checkout';
  return getScreenTitle(navigator);
}

const prepareTrackingData = (
  screenClass: string,
  ...suffix: (string | undefined)[]
): ScreenTrackingData => ({
  screen_class: screenClass,
  screen_name: joinNameParts(screenClass, ...suffix),
});

function prepareProductListScreenAttributes(params: Params, localePart: string) {
  const isSearch = readParam(params, 'categoryId') === SEARCH_CATEGORY_ID;
  // A search yields false here and so an empty list. Otherwise the first category joins the class,
  // and the others go only into the name.
  const [first, ...rest] = (!isSearch && getListCategories(params)) || [];
  return prepareTrackingData(
    joinNameParts(isSearch ? 'SLP' : 'PLP', localePart, first),
    ...rest,
    readParam(params, 'searchQuery'),
  );
}

// Unlike the others, these names keep the separator before a missing part.
function preparePDPScreenAttributes(params: Params, localePart: string): ScreenTrackingData {
  const category = readParam(params, 'category');
  // Splitting an empty string would give one empty part, hence the separate empty list. For
  // 'Women/Bras' the class takes 'Women' and the name takes both.
  const path = category ? category.split('/') : [];
  return {
    screen_class: ['PDP', localePart, path[0]].join(NAME_SEPARATOR),
    screen_name: ['PDP', localePart, ...path, readParam(params, 'name')].join(NAME_SEPARATOR),
  };
}

function getCategoryData(params: Params, screenClass: string) {
  const path = readParam(params, 'parentCategory', 'id') ?? '';
  return prepareTrackingData(screenClass, ...prepareAnalyticsCategoryIdsArray(path));
}

function getInboxState({ userIsAuthorized, notificationPermissionStatus }: ScreenNamingInput) {
  if (!userIsAuthorized) return 'Guest';
  return `Signedin|Notifications${notificationPermissionStatus ? 'Enabled' : 'NotEnabled'}`;
}

export function prepareScreenTrackingData(input: ScreenNamingInput): ScreenTrackingData {
  const {
    currentRouteKey: route = '',
    navigatorKey = 'mainHome',
    routeHistory = [],
    params,
  } = input;
  const localePart = joinNameParts(input.locale || 'EN', input.countryCode).toUpperCase();
  const withLocale = (name: string) => name + NAME_SEPARATOR + localePart;
  const title = getScreenTitle(route);

  if (route === 'instagramFeedCategoriesMedia')
    return prepareTrackingData(withLocale('Instagram'), readParam(params, 'screenName'));
  // A product list without a string `categoryId` is left to the rules below.
  if (PRODUCT_LIST_ROUTES.includes(route) && readParam(params, 'categoryId') !== undefined) {
    return prepareProductListScreenAttributes(params, localePart);
  }
  if (route === 'productDetail') return preparePDPScreenAttributes(params, localePart);
  if (readParam(params, 'parentCategory', 'parentCategoryId'))
    return getCategoryData(params, withLocale(title));
  if (navigatorsList.includes(route)) return prepareTrackingData(withLocale(title));

  const navigatorTitle = getNavigatorTitle(navigatorKey, route, routeHistory);
  // The title is left out where it would only repeat the navigator's, and the inbox state is added
  // for the notifications screen alone.
  return prepareTrackingData(
    withLocale(navigatorTitle),
    title === navigatorTitle ? '' : title,
    title === 'Notifications' ? getInboxState(input) : '',
  );
}
