import type { FeatureModule } from '@framework/core/featureModule';
import type { StateOf } from '@framework/core/registry';

import { plendor } from './model/reducer';

const reducers = { plendor };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
}

export const plendorModule: FeatureModule = { reducers };
