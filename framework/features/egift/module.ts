import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as redemption from './sagas/redemption';

const sagas = { ...redemption };

declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
}

export const eGiftModule: FeatureModule = { sagas };
