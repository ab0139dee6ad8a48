/*
 * Decides which routes the root stack offers: the error screen alone, the first run's pages, or
 * the whole shop. The two lists are built once, as the module loads, from single screens and from
 * the nested stacks of the flows and tabs. `getRootRoutes` then picks from them by the app's
 * state, and `routeTree` joins them regardless of state. Because a stack opens on its first route,
 * what stands at the head of a returned list decides what the customer sees first.
 */
import { emptyRoute, screen, sideScreen } from './builders';
import {
  EGiftStackNavigator,
  InitAppNavigator,
  ShopPagesNavigator,
  SignInNavigator,
  SubmitReviewStackNavigator,
} from './flows';
import {
  all,
  bare,
  closeButton,
  goBack,
  noAnimation,
  noHeader,
  openBag,
  secondBackground,
  titled,
  untitled,
} from './options';
import { bottomTab } from './tabs';
import type { Route } from './types';

/**
 * `bottomTab` must stay first, so that the app opens on the tabs when no stepper precedes it; the
 * other entries open above them. Some names also exist inside a tab, such as `myPoints` and
 * `paymentMethods` in `myAccount`. A navigate from within that tab finds the tab's route first,
 * while one from a page on the root gets the route listed here. `titled` gives the delivery method
 * page the checkout's title in place of the one looked up by its route name.
 */
const shop = [
  bottomTab,
  ShopPagesNavigator,
  EGiftStackNavigator,
  screen('memberShipInfo', 'MembershipInfoScreen'),
  screen('deliveryOptions', 'DeliveryOptionsScreen'),
  sideScreen('productDetailInfo', 'ProductDetailInfoScreen'),
  sideScreen('detailedProductReview', 'DetailedProductReviewScreen'),
  SubmitReviewStackNavigator,
  sideScreen('searchAddress', 'SearchAddressScreen', all(bare, noAnimation)),
  sideScreen('productsFilters', 'ProductsFiltersScreen'),
  sideScreen('productsSpecificFilter', 'ProductsFilterOptionsScreen'),
  screen('secureCheckout', 'SecureCheckoutScreen'),
  screen(
    'secureCheckoutDeliveryMethod',
    'SecureCheckoutDeliveryMethodScreen',
    all(titled('screens.secureCheckout'), closeButton(openBag)),
  ),
  screen('shippingMethod', 'ShippingMethodScreen'),
  screen('secureCheckoutPaymentMethod', 'SecureCheckoutPaymentMethodScreen'),
  screen('secureCheckoutAddPaymentCard', 'SecureCheckoutAddPaymentCardScreen'),
  screen('externalPaymentMethods', 'ExternalPaymentMethodsScreen'),
  screen('shoppingCartDetails', 'ShoppingCartDetailsScreen'),
  SignInNavigator,
  screen('resetPassword', 'ResetPasswordScreen'),
  sideScreen('mapDelivery', 'MapDeliveryScreen'),
  screen('mapClickAndCollect', 'MapClickAndCollectScreen'),
  sideScreen('storeLocator', 'MapClickAndCollectScreen'),
  sideScreen('addressesSearch', 'AddressesSearchScreen', bare),
  sideScreen('storeDetails', 'StoreDetailsScreen'),
  screen('contactInformation', 'ContactInformationScreen'),
  screen('myDetails', 'MyDetailsScreen', closeButton(goBack)),
  screen('billingAddress', 'BillingAddressScreen'),
  screen('orderConfirmation', 'OrderConfirmationScreen', closeButton(openBag)),
  screen('myPoints', 'MyPointsScreen'),
  screen('pointsDetails', 'PointsDetailsScreen'),
  screen('completeRegistration', 'CompleteRegistrationScreen'),
  screen('helpSupport', 'HelpSupportScreen'),
  emptyRoute('empty'),
  screen('giftCardDetails', 'GiftCardDetailsScreen', bare),
  screen('giftCardPersonalisationOther', 'GiftCardPersonalisationOtherScreen'),
  screen('giftCardPersonalisationOptions', 'GiftCardPersonalisationOptionsScreen'),
  screen('returnsAndRefunds', 'ReturnsAndRefundsScreen'),
  screen('phoneVerification', 'PhoneVerificationScreen'),
  screen('secureCheckoutPaymentCards', 'SecureCheckoutPaymentCardsScreen'),
  screen('paymentMethods', 'PaymentMethodsScreen'),
  screen('giftCardPersonalisationForMe', 'GiftCardPersonalisationForMeScreen'),
  screen('deliveryInformation', 'DeliveryInformationScreen'),
  screen('sizeGuide', 'SizeGuideScreen'),
  screen('faqs', 'FaqsScreen'),
  screen('contactUs', 'ContactUsScreen'),
  screen('orderConfirmationCartDetails', 'OrderConfirmationCartDetailsScreen'),
  screen('deliveryAddressesList', 'DeliveryAddressesListScreen'),
  screen('manageAddressBook', 'AddressBookScreen'),
];

/** Open during the first run too. */
const common = [
  screen('privacyPolicy', 'PrivacyPolicyScreen'),
  screen('termsAndConditions', 'TermsAndConditionsScreen'),
  screen('appTermsAndConditions', 'AppTermsAndConditionsScreen'),
  screen('saleTermsAndConditions', 'SaleTermsAndConditionsScreen'),
  sideScreen(
    'productDetailsDeliveryShippingInfo',
    'ProductDetailsDeliveryInformationScreen',
    secondBackground,
  ),
  sideScreen('productDetailsSelectAddress', 'ProductDetailsSelectAddressScreen', secondBackground),
  screen('returnItems', 'ReturnItemsScreen'),
  screen('returnItemsSpecifications', 'ReturnItemsSpecificationsScreen'),
  screen('simplePage', 'SimplePageScreen', untitled),
  screen('advancedPage', 'AdvancedPageScreen', untitled),
  screen('benefitDetails', 'BenefitDetailsScreen'),
  screen('benefitInfo', 'MyBenefitsInfoScreen'),
  screen('benefitQRCodes', 'BenefitQRCodesScreen', bare),
  screen('myIlvo', 'MyIlvoScreen'),
  screen('signInWithIlvo', 'SignInWithIlvoScreen', closeButton(goBack)),
  screen('joinIlvo', 'JoinIlvoScreen'),
  screen('welcomeIlvo', 'WelcomeIlvoScreen'),
  screen('ilvoRedemption', 'IlvoRedemptionScreen'),
  screen('returnItemsSummary', 'ReturnItemsSummaryScreen'),
  screen('changePassword', 'ChangePasswordScreen'),
  screen('returnItemsConfirmation', 'ReturnItemsConfirmationScreen', closeButton()),
  screen('checkoutOtpVerification', 'CheckoutOtpVerificationScreen'),
  screen('eGiftCategory', 'EGiftCategoryScreen'),
  screen('appSliderCtaList', 'AppSliderCtaListScreen'),
  screen('myOrdersSubmitReviews', 'MyOrdersSubmitReviewsScreen'),
];

/**
 * Lacks the error screen and the steppers, which `getRootRoutes` adds itself. It also puts
 * `InitAppNavigator` beside `shop`, a mix that `getRootRoutes` never returns.
 */
export const routeTree = [...shop, InitAppNavigator, ...common];

/**
 * Weighed in a fixed order: failure, then onboarding, then the steppers.
 */
interface RootConditions {
  hasFailed: boolean;
  /**
   * Reaches the error screen as an initial param and is not used in the other states.
   */
  onTryAgain: () => void;
  isOnboarded: boolean;
  /**
   * Has no effect until `isOnboarded` is true.
   */
  steppers: { onboarding: boolean; whatsNew: boolean };
}

/** The root stack opens on the first of these, and returns to it when its open routes go. */
export function getRootRoutes({
  hasFailed,
  onTryAgain,
  isOnboarded,
  steppers,
}: RootConditions): Route[] {
  // Failure outranks the other conditions. With a single route in the list, there is nowhere else
  // to navigate until it clears.
  if (hasFailed)
    return [
      {
        ...screen('initialErrorScreen', 'InitialErrorScreen', bare),
        initialParams: { onTryAgain },
      },
    ];
  // Once `isOnboarded` turns true, `initApp` leaves the list and the stack moves on without a
  // navigate call. The `common` routes are in both lists, so an open page such as `privacyPolicy`
  // is not dropped by the change.
  if (!isOnboarded) return [InitAppNavigator, ...common];
  // With both steppers set, the list begins `appOnboardingStepper`, `appUpdateStepper`,
  // `bottomTab`. When the first flag clears, its route goes and the update stepper heads the list;
  // when both are clear, the tabs do. The steppers share a component but not a name, so passing
  // from one to the other opens a new route.
  return [
    ...(steppers.onboarding ? [screen('appOnboardingStepper', 'AppStepperScreen', noHeader)] : []),
    ...(steppers.whatsNew ? [screen('appUpdateStepper', 'AppStepperScreen', noHeader)] : []),
    ...shop,
    ...common,
  ];
}
