/*
 * Bundles the feature's reducer, sagas, hooks, molecules, styles, screens and toggles for the
 * framework. The registry's types are derived from the same objects that the module hands over, so
 * an entry added to one of them is typed without further work.
 */
import type { FeatureModule } from '@framework/core/featureModule';

import { useIlvoWidget } from './hooks/useIlvoWidget';
import { ilvo, ilvoOstrelleCheckTransform } from './model/reducer';
import { IlvoWidget } from './molecules/IlvoWidget/IlvoWidget';
import { ilvoWidgetStylesCreator } from './molecules/IlvoWidget/IlvoWidget.styles';
import * as membershipSagas from './sagas/membership';
import * as pointsSagas from './sagas/points';
import * as removalSagas from './sagas/removePoints';
import { ilvoRootSaga } from './sagas/root';
import * as signInSagas from './sagas/signIn';
import { IlvoRedemptionScreen } from './screens/IlvoRedemptionScreen';
import { MyIlvoScreen } from './screens/MyIlvoScreen';
import * as signInScreens from './screens/signInScreens';
import { toggles } from './toggles';

const reducers = { ilvo };
/**
 * The exports of the saga files share one flat object. Their names must differ, as a later spread
 * replaces an earlier entry of the same name.
 */
const sagas = { ilvoRootSaga, ...membershipSagas, ...pointsSagas, ...removalSagas, ...signInSagas };
const hooks = { useIlvoWidget };
const molecules = { IlvoWidget };
const moleculeStyles = { ilvoWidgetStylesCreator };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
}

/**
 * Of the slice, only the record in use is listed for storage, and it is encrypted. A held-back
 * record is left out, so an unconfirmed one does not outlast a restart. Restoring goes through the
 * age check.
 */
export const ilvoModule: FeatureModule = {
  reducers,
  persist: {
    ilvo: {
      whitelist: ['ostrelleInfo'],
      version: 1,
      encrypted: true,
      restore: { ostrelleInfo: ilvoOstrelleCheckTransform },
    },
  },
  sagas,
  hooks,
  molecules,
  moleculeStyles,
  screens: { ...signInScreens, IlvoRedemptionScreen, MyIlvoScreen },
  toggles,
};
