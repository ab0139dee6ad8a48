/*
 * Bundles the sagas, screens and toggles of the payments feature into the one object that
 * describes it to the framework.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as cardTokens from './sagas/cardTokens';
import * as config from './sagas/config';
import * as rootSagas from './sagas/root';
import * as savedCards from './sagas/savedCards';
import * as wallet from './sagas/wallet';
import { ExternalPaymentMethodsScreen } from './screens/ExternalPaymentMethodsScreen';
import { PaymentMethodsScreen } from './screens/PaymentMethodsScreen';
import { SecureCheckoutAddPaymentCardScreen } from './screens/SecureCheckoutAddPaymentCardScreen';
import { SecureCheckoutPaymentCardsScreen } from './screens/SecureCheckoutPaymentCardsScreen';
import { pdpAndCartWidgetCarousel } from './toggles';

/**
 * Whole modules are spread, so anything they export at run time becomes an entry, helpers
 * included. If two modules export the same name, the later one wins silently.
 */
const sagas = { ...rootSagas, ...cardTokens, ...config, ...savedCards, ...wallet };

declare module '@framework/core/registry' {
  // Declaration merging adds the same names to the registry's type, which therefore follows
  // `sagas` without a separate list.
  interface Sagas extends Entries<typeof sagas> {}
}

export const paymentsModule: FeatureModule = {
  sagas,
  screens: {
    ExternalPaymentMethodsScreen,
    PaymentMethodsScreen,
    SecureCheckoutAddPaymentCardScreen,
    SecureCheckoutPaymentCardsScreen,
  },
  toggles: pdpAndCartWidgetCarousel,
};
