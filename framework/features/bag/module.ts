import type { FeatureModule } from '@framework/core/featureModule';
import type { StateOf } from '@framework/core/registry';
import { shoppingCart } from './model/reducer';

const reducers = { shoppingCart };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
}

export const bagModule: FeatureModule = { reducers };
