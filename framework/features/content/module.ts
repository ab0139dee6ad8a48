import type { FeatureModule } from '@framework/core/featureModule';
import type { StateOf } from '@framework/core/registry';

import { configurablePage } from './model/reducer';

const reducers = { configurablePage };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
}

export const contentModule: FeatureModule = { reducers };
