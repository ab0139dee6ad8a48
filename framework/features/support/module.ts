/*
 * Bundles the contactUs reducer, the sagas and the screens into one feature module. The module
 * declaration derives the registry's types from the same two objects, so a reducer or saga added
 * to them is typed there as well.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { contactUs } from './model/reducer';
import * as contactUsSagas from './sagas/contactUs';
import * as rootSagas from './sagas/root';
import { ContactUsScreen } from './screens/ContactUsScreen';
import * as menuScreens from './screens/menuScreens';
import * as pageScreens from './screens/pageScreens';

const reducers = { contactUs };
/**
 * If both saga files exported the same name, the one from contactUsSagas would win, as it is
 * spread last.
 */
const sagas = { ...rootSagas, ...contactUsSagas };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const supportModule: FeatureModule = {
  reducers,
  sagas,
  screens: { ContactUsScreen, ...menuScreens, ...pageScreens },
};
