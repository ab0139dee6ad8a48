/*
 * Supplies the delivery part of the checkout page: the address and shipping rows, the choice
 * between home delivery and collection, and the links around them. State is read through
 * selectors, and the press handlers write nothing to the store; they send analytics and navigate
 * to the screen where the shopper decides. Which screen opens depends on what is already known,
 * such as a saved address, a store code or a sign-in. The choice between methods is kept in a
 * private hook whose result is merged into that of the last one.
 */
import { useSelector } from 'react-redux';

import { DeliveryMethodsCodes } from '@framework/core/constants/delivery';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { selectIsUserAuthorized, selectUserCurrency } from '@framework/core/user/selectors';
import type { ShippingMethod } from '@framework/services/api/cart.types';

import { pickAddressMainProperties, type StoreDeliveryAddress } from '../../model/addresses';
import { getDeliveryMethodCode } from '../../model/deliveryMethods';
import { selectAggregatedItemsCount } from '../../model/selectors/cart';
import {
  selectAggreagatedAddressInformation,
  selectDeliveryAddress,
  selectDeliveryMethods,
  selectDevileryAdddressInitialFormValues,
  selectHomeDeliveryAddressData,
  selectShippingMethod,
} from '../../model/selectors/delivery';
import { selectSecureCheckoutPaymentMethodData } from '../../model/selectors/paymentMethods';
import {
  selectIsDeliveryMethodsSectionVisible,
  selectIsOrderSummarySectionVisible,
  selectIsProductItemsSectionVisible,
} from '../../model/selectors/sections';

export function useDeliveryOptionsData() {
  const navigation = useAppNavigation();
  const analytics = useHook('useSecureCheckoutAnalytics')();
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const shippingMethod = useSelector(selectShippingMethod);
  const storedAddress = useSelector(selectAggreagatedAddressInformation);
  const initialFormValues = useSelector(selectDevileryAdddressInitialFormValues);
  // Stays empty while the store holds no address, and both press handlers below test for that.
  const addressData = storedAddress && pickAddressMainProperties(storedAddress);

  const onPressDeliveryAddress = useStaticCallback(
    ({ storeCode, address }: StoreDeliveryAddress) => {
      // A store code is decided first: the collection map opens on that store, and neither the
      // addresses nor the form values matter.
      if (storeCode) return navigation.navigate('mapClickAndCollect', { storeCode });
      // Stops before the event is sent, so a press that cannot open a screen is not counted.
      if (!initialFormValues) return;

      analytics.sendSecureCheckoutDeliveryAddressEvent();
      // Until the cart has an address, the page shows the shopper's default one.
      const shown = address ?? addressData;
      // The list needs both a sign-in and an address to show. A guest goes to the map even when
      // she has an address, and so does a signed-in shopper without one. A missing street is
      // passed on as an empty list.
      if (isSignedIn && shown)
        navigation.navigate('deliveryAddressesList', {
          addressData: { ...shown, street: shown.street ?? [] },
        });
      else navigation.navigate('mapDelivery', { initialFormValues, isCheckout: true });
    },
  );

  const onPressShippingMethod = useStaticCallback(() => {
    // The shipping screen is opened from here with the current method and its address together, so
    // a press does nothing until both are known.
    if (shippingMethod && addressData)
      navigation.navigate('shippingMethod', { shippingMethod, addressData });
  });

  return {
    deliveryAddress: useSelector(selectDeliveryAddress),
    shippingMethod,
    currency: useSelector(selectUserCurrency),
    onPressDeliveryAddress,
    onPressShippingMethod,
    isDeliveryMethodsSectionVisible: useSelector(selectIsDeliveryMethodsSectionVisible),
  };
}

/** A press only opens a step: the mark follows the method that the step saves. */
function useDeliveryMethodChoice(shippingMethod: Pick<ShippingMethod, 'method_code'> | null) {
  const navigation = useAppNavigation();
  const analytics = useHook('useSecureCheckoutAnalytics')();
  const defaultItem = useHook('useSecureCheckoutDefaultShippingMethod')();
  const addressData = useSelector(selectHomeDeliveryAddressData);
  const initialFormValues = useSelector(selectDevileryAdddressInitialFormValues);
  // Two values are kept apart: storedItem is what the order holds, activeItem is what is marked.
  // With no method saved and home delivery as the default, storedItem is null while activeItem is
  // home delivery.
  const storedItem = shippingMethod && getDeliveryMethodCode(shippingMethod);
  const activeItem = storedItem ?? defaultItem;

  function chooseHomeDelivery() {
    // The onboarding event stands for a first choice, made while nothing is marked. A default
    // counts as marked, so it leads to the other event.
    if (activeItem) analytics.sendSecureCheckoutHomeDeliveryEvent();
    else analytics.sendOnboardingTapHomeDeliveryEvent();

    // With a home address known, the shopper can go straight to the shipping methods; otherwise
    // she has to give the address on the map first.
    if (addressData) navigation.navigate('shippingMethod', { addressData });
    else navigation.navigate('mapDelivery', { initialFormValues, isCheckout: true });
  }

  function chooseCollection() {
    if (activeItem) analytics.sendSecureCheckoutClickAndCollectEvent();
    else analytics.sendOnboardingTapClickAndCollectEvent();
    navigation.navigate('mapClickAndCollect');
  }

  const setActiveItem = useStaticCallback((code: DeliveryMethodsCodes) => {
    // Compared with the stored method and not with the marked one. A default that is marked but
    // not yet saved must still open its step when pressed, or the shopper could not confirm it.
    if (code === storedItem) return;
    if (code === DeliveryMethodsCodes.clickAndCollect) chooseCollection();
    else chooseHomeDelivery();
  });

  return { deliveryMethods: useSelector(selectDeliveryMethods), activeItem, setActiveItem };
}

export function useSecureCheckoutDeliveryMethodData({
  shippingMethod,
}: {
  shippingMethod: Pick<ShippingMethod, 'method_code'> | null;
}) {
  const navigation = useAppNavigation();
  const analytics = useHook('useSecureCheckoutAnalytics')();
  const paymentMethod = useSelector(selectSecureCheckoutPaymentMethodData);

  return {
    ...useDeliveryMethodChoice(shippingMethod),
    shoppingCartItemsCount: useSelector(selectAggregatedItemsCount),
    isOrderSummarySectionVisible: useSelector(selectIsOrderSummarySectionVisible),
    isProductItemsSectionVisible: useSelector(selectIsProductItemsSectionVisible),
    onSelectPaymentMethodPress: useStaticCallback(() => {
      // Counted when a payment method is already there, so that the event means a change of
      // method; the screen opens either way.
      if (paymentMethod) analytics.sendSecureCheckoutPaymentMethodTapEvent();
      navigation.navigate('secureCheckoutPaymentMethod');
    }),
    navigateToShoppingCartDetails: useStaticCallback(() => {
      analytics.sendSecureCheckoutProductTapEvent();
      navigation.navigate('shoppingCartDetails');
    }),
    onPrivacyPolicyLinkPress: useStaticCallback(() => navigation.navigate('privacyPolicy')),
    onReturnPolicyLinkPress: useStaticCallback(() => navigation.navigate('returnsAndRefunds')),
    onTermsAndConditionsLinkPress: useStaticCallback(() =>
      navigation.navigate('termsAndConditions'),
    ),
  };
}
