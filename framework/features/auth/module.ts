import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { getIsCheckoutProcessInitiated, userAuthSaga } from './sagas/login';
import {
  deleteAccountSaga,
  logoutSaga,
  performLogoutSaga,
  resetSessionSpecificDataSaga,
} from './sagas/logout';
import { authRootSaga } from './sagas/root';
import {
  initializeTokenSaga,
  refreshAuthTokenIfNeededSaga,
  updateUserAuthTokenSaga,
} from './sagas/tokens';

const sagas = {
  authRootSaga,
  deleteAccountSaga,
  getIsCheckoutProcessInitiated,
  initializeTokenSaga,
  logoutSaga,
  performLogoutSaga,
  refreshAuthTokenIfNeededSaga,
  resetSessionSpecificDataSaga,
  updateUserAuthTokenSaga,
  userAuthSaga,
};

declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
}

export const authModule: FeatureModule = { sagas };
