/*
 * Bundles the reducer, sagas and screens of this feature into one module object, and adds their
 * types to the app's registry.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { mapClickAndCollect } from './model/reducer';
import * as rootSagas from './sagas/root';
import * as storeSagas from './sagas/stores';
import { MapClickAndCollectScreen } from './screens/MapClickAndCollectScreen';
import { StoreDetailsScreen } from './screens/StoreDetailsScreen';

const reducers = { mapClickAndCollect };
const sagas = { ...rootSagas, ...storeSagas };
const screens = { MapClickAndCollectScreen, StoreDetailsScreen };

/**
 * These types are derived from the objects above, so a reducer or saga added there is typed here
 * without further edits.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const clickAndCollectModule: FeatureModule = { reducers, sagas, screens };
