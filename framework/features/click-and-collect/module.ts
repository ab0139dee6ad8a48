import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { mapClickAndCollect } from './model/reducer';
import * as storeSagas from './sagas/stores';

const reducers = { mapClickAndCollect };
const sagas = { ...storeSagas };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const clickAndCollectModule: FeatureModule = { reducers, sagas };
