/*
 * Builds the table that leads from a link's path to its handler. Each entry is made by route,
 * which compiles the patterns with pathToRegexp, and page doubles a path for links with and
 * without a language: page('cart') gives /:lng/cart and /cart. A new pattern that overlaps an
 * older one has to stand before it to take effect. Several entries may share a name, as the two
 * for myOrders do, so the name can't serve as a key.
 */
import { pathToRegexp } from '../model/paths';
import type { LinkHandler, LinkRoute } from '../model/types';
import { productReviewHandle, productSubcategoriesHandle } from './catalogueHandlers';
import * as handlers from './handlers';

/**
 * In the table, isPrivate stands on the order entries, and needParsePath on those whose pattern
 * holds a user's id.
 */
type Traits = Pick<LinkRoute, 'isPrivate' | 'needParsePath'>;

/**
 * An entry without a handler of its own goes to genericRoutHandle, which navigates to routeName
 * with the link's query, so that name must then be a real screen. The path accepts all the
 * patterns, but regexpPath keeps just the first: for page('support', 'customer-service') that is
 * /:lng/support out of four.
 */
const route = (
  routeName: string,
  patterns: string[],
  handler: LinkHandler = handlers.genericRoutHandle,
  traits?: Traits,
): LinkRoute => ({
  routeName,
  path: pathToRegexp(patterns),
  regexpPath: patterns[0],
  handler,
  ...traits,
});

/** The path with and without a language in front. */
const page = (...paths: string[]) => paths.flatMap((path) => [`/:lng/${path}`, `/${path}`]);

/** The links that open without asking the back end. The first match wins. */
export const routeMap: LinkRoute[] = [
  route(
    'resetPassword',
    ['/:lng/user/reset/:user_id/:timestamp/:reset_token/new/login'],
    handlers.resetPasswordHandle,
    { needParsePath: true },
  ),
  route(
    'forgotPassword',
    ['/:lng(/user)?/password', '(/user)?/password'],
    handlers.forgotPasswordHandle,
  ),
  route('productsDepartments', ['/products/departments'], productSubcategoriesHandle),
  route('productCategories', ['/?shop/?$'], handlers.productCategoriesHandle),
  route('orderDetails', ['/:lng/user/:userId/order/:productCode'], handlers.orderDetailsHandle, {
    isPrivate: true,
    needParsePath: true,
  }),
  route('myOrders', ['/:lng/user/:userId/orders', '/orders'], handlers.myOrdersHandle, {
    isPrivate: true,
    needParsePath: true,
  }),
  route('myOrders', page('myorder'), handlers.myOrdersHandle, { isPrivate: true }),
  route('signIn', ['/:lng(/user)?/login', '(/user)?/login', 'login'], handlers.signInHandle),
  route('signIn', ['/:lng(/user)?/register', '(/user)?/register'], handlers.signInHandle),
  route('productSearch', page('search'), handlers.searchHandle),
  route('shoppingCart', page('cart'), handlers.shoppingCartHandle),
  route('shoppingCart', page('wishlist'), handlers.wishlistHandle),
  route('deeplinkErrorScreen', ['/deeplinkErrorScreen'], handlers.errorRouteHandle),
  route('returnsAndRefunds', page('returns-refunds')),
  route('about', page('about-vorn'), handlers.aboutHandle),
  route('faqs', page('faqs')),
  route('privacyPolicy', page('privacy-policy')),
  route('appTermsAndConditions', page('website-terms-and-conditions')),
  route('saleTermsAndConditions', page('terms-and-conditions-sale')),
  route('deliveryInformation', page('delivery-information')),
  route('sizeGuide', page('modal-link-views/size-guide')),
  route('contactUs', page('contact')),
  route('helpSupport', page('support', 'customer-service')),
  route('giftCardDetails', page('egift-card/purchase')),
  route('magazineList', ['/magazineList'], handlers.magazineListHandler),
  route(
    'eGiftAdd',
    page('egift-card/topup', 'egift-card/top-up', 'egift-card/balance', 'tervalo_check_balance'),
    handlers.egiftCardBalanceHandler,
  ),
  route('storeLocator', page('store-finder'), handlers.storeFinderHandler),
  route('mainHome', ['/(en|ar)/', '/', '']),
  route('shoppingCart', ['/:lng/spc/resume-cart-from-agent'], handlers.shareCartHandle),
  route('myFit', ['/myFit'], handlers.myFitHandle),
  route('productDetail', ['/:lng/pie-write-review-container'], productReviewHandle),
];
