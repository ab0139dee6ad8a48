import type { FeatureModule } from '@framework/core/featureModule';
import type { StateOf } from '@framework/core/registry';

import { orders } from './model/reducer';

const reducers = { orders };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
}

export const ordersModule: FeatureModule = { reducers };
