/*
 * Bundles the checkout screens and their toggles into one feature module for the framework to take
 * in.
 */
import type { FeatureModule } from '@framework/core/featureModule';

import { BillingAddressScreen } from './screens/BillingAddressScreen';
import { CheckoutOtpVerificationScreen } from './screens/CheckoutOtpVerificationScreen';
import { ContactInformationScreen } from './screens/ContactInformationScreen';
import { DeliveryOptionsScreen } from './screens/DeliveryOptionsScreen';
import { SecureCheckoutDeliveryMethodScreen } from './screens/SecureCheckoutDeliveryMethodScreen';
import { SecureCheckoutPaymentMethodScreen } from './screens/SecureCheckoutPaymentMethodScreen';
import { SecureCheckoutScreen } from './screens/SecureCheckoutScreen';
import { ShippingMethodScreen } from './screens/ShippingMethodScreen';
import { screenToggles } from './screenToggles';

/**
 * The shorthand keys make each component's name its key in the module, so renaming a component
 * also changes the key. A screen has to be listed here to be part of this module.
 */
export const checkoutScreensModule: FeatureModule = {
  screens: {
    BillingAddressScreen,
    CheckoutOtpVerificationScreen,
    ContactInformationScreen,
    DeliveryOptionsScreen,
    SecureCheckoutDeliveryMethodScreen,
    SecureCheckoutPaymentMethodScreen,
    SecureCheckoutScreen,
    ShippingMethodScreen,
  },
  toggles: screenToggles,
};
