import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { favorites } from './model/reducer';
import * as pageSagas from './sagas/pages';
import * as removalSagas from './sagas/removal';
import { favoritesRootSaga } from './sagas/root';
import * as wishlistSagas from './sagas/wishlist';

const reducers = { favorites };
const sagas = { favoritesRootSaga, ...pageSagas, ...removalSagas, ...wishlistSagas };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const favouritesModule: FeatureModule = {
  reducers,
  persist: { favorites: { whitelist: ['items'] } },
  sagas,
};
