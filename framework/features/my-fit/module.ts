/*
 * Registers the feature with the app: its state, sagas and screens.
 */
import type { FeatureModule } from '@framework/core/featureModule';

import { myFit } from './model/reducer';
import * as accountSagas from './sagas/account';
import { myFitRootSaga } from './sagas/root';
import * as sizeSagas from './sagas/size';
import * as styleSagas from './sagas/styles';
import * as styleStockSagas from './sagas/styleStock';
import { FindMyStyleScreen } from './screens/FindMyStyleScreen';
import { MyFitScreen } from './screens/MyFitScreen';
import * as sizeScreens from './screens/sizeScreens';

const reducers = { myFit };
const sagas = { myFitRootSaga, ...accountSagas, ...sizeSagas, ...styleSagas, ...styleStockSagas };

/**
 * Merging these entries into the registry's interfaces gives the names their types wherever the
 * registry is used.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

/**
 * Only the whitelisted keys outlive a restart. Keeping isMergeDue lets an unfinished handover to
 * the account resume later.
 */
export const myFitModule: FeatureModule = {
  reducers,
  persist: { myFit: { whitelist: ['mySize', 'myStyles', 'isMergeDue'] } },
  sagas,
  screens: { ...sizeScreens, FindMyStyleScreen, MyFitScreen },
};
