/*
 * Gathers the reducer, sagas, screens and toggles of the auth feature into the one object that
 * describes it to the framework.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { biometrics } from './model/biometrics';
import * as biometricsSagas from './sagas/biometrics';
import * as emailSagas from './sagas/email';
import * as loginSagas from './sagas/login';
import * as logoutSagas from './sagas/logout';
import * as passwordsSagas from './sagas/passwords';
import * as phoneSagas from './sagas/phone';
import * as rootSagas from './sagas/root';
import * as socialSagas from './sagas/social';
import * as tokensSagas from './sagas/tokens';
import * as emailScreens from './screens/emailScreens';
import * as passwordScreens from './screens/passwordScreens';
import { PhoneVerificationScreen } from './screens/PhoneVerificationScreen';
import * as registerScreens from './screens/registerScreens';
import { SignInScreen } from './screens/SignInScreen';
import { toggles } from './toggles';

const reducers = { biometrics };
/**
 * Spreading the namespaces registers whatever the saga files export, so a helper must stay
 * unexported to keep out. If two files export the same name, the later spread wins.
 */
const sagas = {
  ...biometricsSagas,
  ...emailSagas,
  ...loginSagas,
  ...logoutSagas,
  ...passwordsSagas,
  ...phoneSagas,
  ...rootSagas,
  ...socialSagas,
  ...tokensSagas,
};
const screens = {
  ...emailScreens,
  ...passwordScreens,
  PhoneVerificationScreen,
  ...registerScreens,
  SignInScreen,
};

/**
 * Merges the types of this feature into the shared registry, so that state.biometrics is typed
 * wherever RootState is used.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

/**
 * Only the two whitelisted flags outlive a restart; sensor and permission have to be checked
 * afresh.
 */
export const authModule: FeatureModule = {
  reducers,
  sagas,
  screens,
  persist: { biometrics: { whitelist: ['isBiometricEnabled', 'isPublicRSASaved'] } },
  toggles,
};
