/*
 * Builds the five tabs, each a stack with its own copy of the shop pages it needs, so that Back
 * stays within the tab. A route that a tab does not list is looked for further up, on the root
 * stack. `Tabs` draws the navigator inside a portal host, and `bottomTab` exports it together with
 * its routes, so that the root can list it and the tests can walk the tree.
 */
import { BOTTOM_TAB_PORTAL_HOST } from '@framework/core/constants/portals';
import { PortalHost } from '@framework/ui/molecules/sheets/Portal';

import { BottomTabNavigator } from '../BottomTabNavigator';
import { brandScreen, emptyRoute, screen, sideScreen, stack } from './builders';
import { InstagramFeedStackNavigator } from './flows';
import { bare, noAnimation, noTopLine, secondBackground } from './options';
import type { Route } from './types';

/**
 * The one tab with filter routes of its own; lists in other tabs open the filters on the root.
 * `productDetail` comes from the registered screens here and in `myFit`, but from the brand's
 * screens in the other three tabs, so check a change to product pages in both.
 */
const HomeNavigator = stack('home', [
  screen('mainHome', 'HomeScreen', bare),
  screen('magazineDetails', 'MagazineDetailsScreen'),
  screen('productSearch', 'ProductSearchScreen'),
  screen('productDetail', 'ProductDetailScreen', bare),
  InstagramFeedStackNavigator,
  screen('magazineList', 'MagazineListScreen'),
  screen('productList', 'ProductListScreen'),
  sideScreen('productsFilters', 'ProductsFiltersScreen'),
  sideScreen('productsSpecificFilter', 'ProductsFilterOptionsScreen'),
  screen('SliderCtaList', 'SliderCtaListScreen'),
  screen('noStackAnimationProductList', 'ProductListScreen', noAnimation),
  screen('deeplinkErrorScreen', 'DeeplinkErrorScreen'),
  screen('productSubcategories', 'ProductSubcategoriesScreen', secondBackground),
]);

const SearchStackNavigator = stack('search', [
  screen('productCategories', 'ProductCategoriesScreen'),
  screen('productSearch', 'ProductSearchScreen'),
  screen('productSubcategories', 'ProductSubcategoriesScreen', secondBackground),
  brandScreen('productDetail', 'ProductDetailScreen', bare),
  InstagramFeedStackNavigator,
  screen('myIlvo', 'MyIlvoScreen'),
  screen('magazineList', 'MagazineListScreen'),
  screen('magazineDetails', 'MagazineDetailsScreen'),
  screen('productList', 'ProductListScreen'),
  screen('noStackAnimationProductList', 'ProductListScreen', noAnimation),
]);

/**
 * The sizing pages are also named in `ROUTES_WITHOUT_TAB_BAR`, which hides the bar while one of
 * them is focused. A new or renamed page of that kind has to be entered there too.
 */
const MyFitNavigator = stack('myFit', [
  screen('mainMyFit', 'MyFitScreen'),
  screen('braFit', 'BraFitScreen'),
  screen('findMySize', 'FindMySizeScreen'),
  screen('evaluateMyBra', 'EvaluateMyBraScreen'),
  screen('productDetail', 'ProductDetailScreen', bare),
  InstagramFeedStackNavigator,
  emptyRoute('empty'),
  screen('productList', 'ProductListScreen'),
  screen('findMyStyle', 'FindMyStyleScreen'),
  screen('editWithSizeSelector', 'EditWithSizeSelectorScreen'),
  screen('editWithSizeCalculator', 'EditWithSizeCalculatorScreen'),
  screen('editBraSizeWithEvaluator', 'EditBraSizeWithEvaluatorScreen'),
  screen('myFitSizeResults', 'MyFitSizeResultScreen'),
]);

/**
 * `openBag` navigates to this stack and to `shoppingCart` by name, so renaming either means
 * changing that action as well.
 */
const ShoppingCartStackNavigator = stack('shoppingCartNavigator', [
  screen('shoppingCart', 'ShoppingCartScreen'),
  screen('shoppingCartCoupon', 'ShoppingCartCouponScreen'),
  screen('shoppingCartDiscount', 'ShoppingCartDiscountPdrScreen'),
  brandScreen('productDetail', 'ProductDetailScreen', bare),
  InstagramFeedStackNavigator,
]);

/**
 * `membershipInfo` here and `memberShipInfo` on the root differ by one capital letter. They are
 * separate routes to the same screen, and a navigate must spell the one it wants.
 */
const MyAccountNavigator = stack('myAccount', [
  screen('myAccountHome', 'MyAccountScreen', noTopLine),
  screen('myBenefits', 'MyBenefitsScreen'),
  screen('myPoints', 'MyPointsScreen'),
  screen('settings', 'AppSettingsScreen'),
  screen('membershipId', 'MembershipIdScreen', bare),
  screen('pointsDetails', 'PointsDetailsScreen'),
  screen('languageSettings', 'LanguageSettingsScreen'),
  screen('countrySettings', 'CountrySettingsScreen'),
  emptyRoute('empty'),
  brandScreen('myOrders', 'MyOrdersScreen'),
  screen('addressBook', 'AddressBookScreen'),
  screen('paymentMethods', 'PaymentMethodsScreen'),
  screen('myEGift', 'MyEGiftCardScreen'),
  screen('orderDetails', 'OrderDetailsScreen'),
  screen('about', 'AboutScreen'),
  screen('myIlvo', 'MyIlvoScreen'),
  screen('membershipInfo', 'MembershipInfoScreen'),
  brandScreen('productDetail', 'ProductDetailScreen', bare),
  InstagramFeedStackNavigator,
  screen('favourites', 'FavouritesScreen'),
  screen('notificationInbox', 'NotificationInboxScreen'),
  screen('myReviews', 'MyReviewsScreen'),
]);

/**
 * The names of these routes are the keys of `TABS`, which supplies each tab's icon and button.
 */
const tabs = [
  HomeNavigator,
  SearchStackNavigator,
  MyFitNavigator,
  ShoppingCartStackNavigator,
  MyAccountNavigator,
];

const Tabs = () => (
  <PortalHost name={BOTTOM_TAB_PORTAL_HOST}>
    <BottomTabNavigator tabs={tabs} />
  </PortalHost>
);

/**
 * `bare` removes the root's header, leaving the header to the stack inside each tab. `routes` is
 * the same array that `Tabs` draws, so the two cannot drift apart.
 */
export const bottomTab: Route = { name: 'bottomTab', component: Tabs, routes: tabs, options: bare };
