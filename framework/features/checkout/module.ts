import type { FeatureModule } from '@framework/core/featureModule';
import type { StateOf } from '@framework/core/registry';

import { secureCheckout } from './model/reducer';

const reducers = { secureCheckout };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
}

export const checkoutModule: FeatureModule = { reducers };
