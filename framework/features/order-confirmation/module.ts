import type { FeatureModule } from '@framework/core/featureModule';
import type { StateOf } from '@framework/core/registry';

import { orderConfirmation } from './model/preservedOrders';

const reducers = { orderConfirmation };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
}

export const orderConfirmationModule: FeatureModule = { reducers };
