/*
 * Finds where the shopper has to go next to complete the order. The checks run in a fixed order,
 * delivery, contact, payment and then billing, and the first that fails gives the route along with
 * the parameters its screen needs. A second selector decides whether a signed-in shopper can be
 * led through these steps at all.
 */
import { selectFeatureToggles } from '@framework/core/app/selectors';
import { DeliveryMethodsCodes } from '@framework/core/constants/delivery';
import type { ParamsOf } from '@framework/core/navigation/routes';
import type { RootState } from '@framework/core/registry';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { selectIsOnlyEGiftCardInProductCart } from '@framework/features/egift/model/selectors';

import { selectIsContactInformationFulfilled } from './contact';
import {
  selectBillingAddressFormValues,
  selectDeliveryMethods,
  selectDevileryAdddressInitialFormValues,
  selectHomeDeliveryAddressData,
  selectIsBillingAddressFulfilled,
  selectShippingMethod,
} from './delivery';
import { selectIsPaymentMethodFulfilled } from './paymentMethods';
import { selectIsBillingAddressSectionVisible } from './sections';

type Step =
  | 'mapDelivery'
  | 'shippingMethod'
  | 'contactInformation'
  | 'secureCheckoutPaymentMethod'
  | 'billingAddress';

/**
 * Ties each step name to the parameters of its own route, so a name cannot be paired with another
 * screen's parameters.
 */
export type StepRoute = { [Name in Step]: { name: Name; params?: ParamsOf<Name> } }[Step];

/** The first step that the order still lacks; null once it can be paid. */
export function selectMissingStep(state: RootState): StepRoute | null {
  // A cart of eGift cards alone has nothing to ship, so it skips delivery. Otherwise a known home
  // address leads to the choice of method, and without one the shopper starts at the map.
  if (!selectIsOnlyEGiftCardInProductCart(state) && !selectShippingMethod(state)) {
    const addressData = selectHomeDeliveryAddressData(state);
    if (addressData) return { name: 'shippingMethod', params: { addressData } };
    const initialFormValues = selectDevileryAdddressInitialFormValues(state);
    return { name: 'mapDelivery', params: { initialFormValues, isCheckout: true } };
  }
  if (!selectIsContactInformationFulfilled(state)) return { name: 'contactInformation' };
  if (!selectIsPaymentMethodFulfilled(state)) return { name: 'secureCheckoutPaymentMethod' };

  const deliveryAddressFormValues = selectBillingAddressFormValues(state);
  // A missing billing address holds the order up only where the billing section is shown.
  const lacksBilling =
    selectIsBillingAddressSectionVisible(state) && !selectIsBillingAddressFulfilled(state);
  return lacksBilling && deliveryAddressFormValues
    ? { name: 'billingAddress', params: { deliveryAddressFormValues } }
    : null;
}

export function selectCanWalkThroughSteps(state: RootState) {
  if (!selectIsUserAuthorized(state)) return false;
  // Delivery can be filled in for the shopper only if the cart offers home delivery. Failing that,
  // delivery must be irrelevant or already settled, with both an address and a method.
  const canPrefillDelivery =
    !!selectFeatureToggles(state)?.isFeatureOneTapDeliveryEnabled &&
    selectDeliveryMethods(state).includes(DeliveryMethodsCodes.homeDelivery);
  return (
    canPrefillDelivery ||
    selectIsOnlyEGiftCardInProductCart(state) ||
    !!(selectHomeDeliveryAddressData(state) && selectShippingMethod(state))
  );
}
