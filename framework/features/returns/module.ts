import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as returnSagas from './sagas/returns';
import { onlineReturnsFeatureToggleConfig } from './toggles';

const sagas = { ...returnSagas };

declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
}

export const returnsModule: FeatureModule = { sagas, toggles: onlineReturnsFeatureToggleConfig };
