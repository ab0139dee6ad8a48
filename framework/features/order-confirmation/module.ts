/*
 * Registers the confirmation's reducer, sagas, screens and toggles as one feature, and extends the
 * registry's types to match.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { orderConfirmation } from './model/preservedOrders';
import * as fetchOrder from './sagas/fetchOrder';
import * as preserve from './sagas/preserve';
import { OrderConfirmationCartDetailsScreen } from './screens/OrderConfirmationCartDetailsScreen';
import { OrderConfirmationScreen } from './screens/OrderConfirmationScreen';
import { toggles } from './toggles';

const reducers = { orderConfirmation };
/**
 * Each export of the two saga files is registered under its own name, which is how injectSagas()
 * finds it, so renaming one changes its key.
 */
const sagas = { ...fetchOrder, ...preserve };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const orderConfirmationModule: FeatureModule = {
  reducers,
  sagas,
  screens: { OrderConfirmationCartDetailsScreen, OrderConfirmationScreen },
  toggles,
};
