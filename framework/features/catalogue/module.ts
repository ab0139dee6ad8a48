import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { shopCategories } from './model/reducer';
import * as categorySagas from './sagas/categories';
import { shopCategoriesRootSaga } from './sagas/root';
import { catalogueToggles } from './toggles';

const reducers = { shopCategories };
const sagas = { shopCategoriesRootSaga, ...categorySagas };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const catalogueModule: FeatureModule = { reducers, sagas, toggles: catalogueToggles };
