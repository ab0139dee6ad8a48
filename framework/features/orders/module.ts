/*
 * Bundles the reducer, sagas, screens and toggles of the orders feature into one module object.
 * The registry's types for state and sagas are derived from the same constants, so a reducer or
 * saga added to them is typed without a second entry.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { orders } from './model/reducer';
import * as invoice from './sagas/invoice';
import * as latestOrder from './sagas/latestOrder';
import * as orderSagas from './sagas/orders';
import { ordersRootSaga } from './sagas/root';
import { MyOrdersScreen } from './screens/MyOrdersScreen';
import { OrderDetailsScreen } from './screens/OrderDetailsScreen';
import { toggles } from './toggles';

const reducers = { orders };
const sagas = { ordersRootSaga, ...invoice, ...latestOrder, ...orderSagas };
const screens = { MyOrdersScreen, OrderDetailsScreen };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const ordersModule: FeatureModule = { reducers, sagas, screens, toggles };
