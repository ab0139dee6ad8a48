import type { FeatureModule } from '@framework/core/featureModule';
import type { StateOf } from '@framework/core/registry';

import { productSearchSettings } from './model/searchSettings';

const reducers = { productSearchSettings };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
}

export const productListModule: FeatureModule = { reducers };
