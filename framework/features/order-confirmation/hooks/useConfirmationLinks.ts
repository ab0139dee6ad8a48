/*
 * Builds the press handlers of the confirmation screen. Where a press is reported, the analytics
 * events go out first and the navigation follows. Some handlers push or navigate on top of the
 * confirmation, while those that go through resetToAccount throw the whole navigation state away
 * and rebuild it inside the account tab.
 */
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { navigationService } from '@framework/core/navigation/navigationService';
import type { RouteName } from '@framework/core/navigation/routeNames';
import { useHook } from '@framework/core/registry';
import { selectIsUserAuthorized, selectUserCurrency } from '@framework/core/user/selectors';
import { getTranslationForEnglish } from '@framework/features/analytics/model/englishNames';
import { prepareShortProductDetailsData } from '@framework/features/catalogue/model/conversions';
import type { PlpProduct } from '@framework/features/catalogue/model/types';

import {
  selectOrderConfirmationData,
  selectOrderConfirmationEmail,
  selectUserNameFromOrderConfirmation,
} from '../model/selectors';
import {
  RECOMMENDATIONS_BANNER,
  useOrderConfirmationAnalytics,
} from './useOrderConfirmationAnalytics';

/** Leaves the order behind, with these screens open in the account tab. */
function resetToAccount(...screens: { name: RouteName; params?: object }[]) {
  // The account's home goes in at position 0, so screens.length is the position of the last screen
  // passed. For myOrders and orderDetails there are three routes and the index is 2: the details
  // are in front, with the list and then the account's home behind them.
  const routes = [{ name: 'myAccountHome' }, ...screens];
  const account = { name: 'myAccount', state: { index: screens.length, routes } };
  // The new root holds bottomTab alone, so going back cannot reach the confirmation again.
  navigationService.reset({ routes: [{ name: 'bottomTab', state: { routes: [account] } }] });
}

/**
 * These two need nothing from a render, so they live outside the hook and keep the same identity.
 */
const goToMyPoints = () => resetToAccount({ name: 'myPoints' });
const goToAboutMembership = () => resetToAccount({ name: 'membershipInfo' });

export function useConfirmationLinks(analytics: ReturnType<typeof useOrderConfirmationAnalytics>) {
  const navigation = useAppNavigation();
  const plendorAnalytics = useHook('useOrderConfirmationPlendorAnalytics')(
    useRouteParams('orderConfirmation'),
  );
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const currency = useSelector(selectUserCurrency);
  const email = useSelector(selectOrderConfirmationEmail);
  const name = useSelector(selectUserNameFromOrderConfirmation);
  const order = useSelector(selectOrderConfirmationData);

  // The handlers are made by hook calls inside this object, so none of them may become
  // conditional.
  return {
    goToMyPoints,
    goToAboutMembership,
    onPressFAQ: useStaticCallback(() => navigation.navigate('helpSupport')),
    onPressContinueShopping: useStaticCallback(() => {
      analytics.sendContinueShoppingEvent();
      navigation.navigate('bottomTab', { screen: 'home', params: { screen: 'mainHome' } });
    }),
    onCompleteRegistrationPress: useStaticCallback(() => {
      analytics.sendCompleteRegistrationEvent();
      plendorAnalytics.sendPlendorRegisterOrderConfirmationEvent();
      // Spreads firstName and lastName beside the e-mail, so the name's selector must not gain
      // keys that the registration should not receive.
      navigation.navigate('completeRegistration', { email, ...name });
    }),
    onPressViewMyOrder: useStaticCallback(() => {
      analytics.sendViewMyOrderEvent();
      plendorAnalytics.sendPlendorViewMyOrderEvent();
      // The record's id can be a number, so 4711 becomes '4711'; before an order has loaded this
      // is an empty string.
      const orderNumber = String(order.orderId ?? '');
      // A shopper who is not signed in keeps the confirmation behind her and sees the items from
      // the order already in the store.
      if (!isSignedIn) return navigation.navigate('orderConfirmationCartDetails', { orderNumber });

      // Here orderNumber carries the record's id, and productCode carries its number.
      const params = { orderNumber, context: 'orderConfirmation', productCode: order.orderNumber };
      resetToAccount({ name: 'myOrders' }, { name: 'orderDetails', params });
    }),
    onProductPress: useStaticCallback((product: PlpProduct) =>
      navigation.push('productDetail', {
        sku: product.productCode,
        styleCode: product.styleCode,
        name: product.tagManagerAttributes?.name,
        category: getTranslationForEnglish(RECOMMENDATIONS_BANNER) ?? 'Recommendation Banner',
        product: prepareShortProductDetailsData(product, currency),
      }),
    ),
  };
}
