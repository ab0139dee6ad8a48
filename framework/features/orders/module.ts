import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { orders } from './model/reducer';
import { OrderCard } from './organisms/OrderCard';
import { orderCardStylesCreator } from './organisms/OrderCard.styles';
import * as invoice from './sagas/invoice';
import * as latestOrder from './sagas/latestOrder';
import * as orderSagas from './sagas/orders';
import { ordersRootSaga } from './sagas/root';
import { toggles } from './toggles';

const reducers = { orders };
const sagas = { ordersRootSaga, ...invoice, ...latestOrder, ...orderSagas };
const organisms = { OrderCard };
const organismStyles = { orderCardStylesCreator };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const ordersModule: FeatureModule = { reducers, sagas, organisms, organismStyles, toggles };
