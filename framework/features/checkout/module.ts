/*
 * Bundles the checkout's reducer, sagas, screens and toggles into one FeatureModule for the
 * framework to take in. The same reducer and saga objects also feed the type declarations below,
 * so the registry's types follow what is registered here without a second list to keep up.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { secureCheckout } from './model/reducer';
import * as billing from './sagas/billing';
import * as consents from './sagas/consents';
import * as contact from './sagas/contact';
import * as delivery from './sagas/delivery';
import * as eGiftShare from './sagas/eGiftShare';
import * as leftPayment from './sagas/leftPayment';
import * as load from './sagas/load';
import * as loyalty from './sagas/loyalty';
import * as oneTapCheckout from './sagas/oneTapCheckout';
import * as oneTapDelivery from './sagas/oneTapDelivery';
import * as paymentMethod from './sagas/paymentMethod';
import * as phoneCheck from './sagas/phoneCheck';
import * as placeOrder from './sagas/placeOrder';
import * as root from './sagas/root';
import * as shipping from './sagas/shipping';
import { BillingAddressScreen } from './screens/BillingAddressScreen';
import { CheckoutOtpVerificationScreen } from './screens/CheckoutOtpVerificationScreen';
import { ContactInformationScreen } from './screens/ContactInformationScreen';
import { DeliveryOptionsScreen } from './screens/DeliveryOptionsScreen';
import { SecureCheckoutDeliveryMethodScreen } from './screens/SecureCheckoutDeliveryMethodScreen';
import { SecureCheckoutPaymentMethodScreen } from './screens/SecureCheckoutPaymentMethodScreen';
import { SecureCheckoutScreen } from './screens/SecureCheckoutScreen';
import { ShippingMethodScreen } from './screens/ShippingMethodScreen';
import { sendCustomerFacingErrorCheckoutEventSaga } from './shared/errors';
import { toggles } from './toggles';

/**
 * The key is also the name of the state slice that RootState gains below.
 */
const reducers = { secureCheckout };
/**
 * Spreading a namespace import registers whatever that file exports at run time, helpers included.
 * When two files export the same name, the later spread silently wins, so saga names must be
 * unique across them.
 */
const sagas = {
  ...billing,
  ...consents,
  ...contact,
  ...delivery,
  ...eGiftShare,
  ...leftPayment,
  ...load,
  ...loyalty,
  ...oneTapCheckout,
  ...oneTapDelivery,
  ...paymentMethod,
  ...phoneCheck,
  ...placeOrder,
  ...root,
  ...shipping,
  sendCustomerFacingErrorCheckoutEventSaga,
};

/**
 * Declaration merging: these interfaces are added to the registry's own and have no effect at run
 * time.
 */
declare module '@framework/core/registry' {
  // Lets selectors read the checkout slice from RootState with its type.
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

/**
 * Screens are keyed by their component names through shorthand, so renaming a component here also
 * changes the name it is registered under.
 */
export const checkoutModule: FeatureModule = {
  reducers,
  sagas,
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
  toggles,
};
