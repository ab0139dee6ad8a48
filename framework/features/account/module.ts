/*
 * Bundles the account feature's sagas, hooks, screens and toggles into one module for the
 * registry.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useMyAccountTabBarSelection } from './hooks/useMyAccountTabBarSelection';
import { fetchMyAccountDataPageSaga } from './sagas/accountPage';
import * as rootSagas from './sagas/root';
import * as userDetailsSagas from './sagas/userDetails';
import { AccountScreen } from './screens/AccountScreen';
import { MyAccountScreen } from './screens/MyAccountScreen';
import { MyDetailsScreen } from './screens/MyDetailsScreen';
import { toggles } from './toggles';

/**
 * The keys are the exported names, and the sagas look each other up by them through `injectSagas`,
 * so renaming an export changes its registry key.
 */
const sagas = { ...rootSagas, ...userDetailsSagas, fetchMyAccountDataPageSaga };
const hooks = { useMyAccountTabBarSelection };

/**
 * Derives the registry's types from the objects above, so a new entry there is typed without a
 * second declaration.
 */
declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
}

export const accountModule: FeatureModule = {
  sagas,
  hooks,
  screens: { AccountScreen, MyAccountScreen, MyDetailsScreen },
  toggles,
};
