import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import * as entryHooks from './hooks/entry';
import { productDetails } from './model/reducer';
import * as pageSagas from './sagas/page';
import * as promotionSagas from './sagas/promotions';
import * as recommendationSagas from './sagas/recommendations';
import { productDetailsRootSaga } from './sagas/root';
import { ProductDetailInfoScreen } from './screens/ProductDetailInfoScreen';
import { ProductDetailScreen } from './screens/ProductDetailScreen';
import { toggles } from './toggles';

const reducers = { productDetails };
const sagas = { productDetailsRootSaga, ...pageSagas, ...promotionSagas, ...recommendationSagas };
const hooks = { ...entryHooks };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
}

export const productDetailsModule: FeatureModule = {
  reducers,
  sagas,
  hooks,
  screens: { ProductDetailScreen, ProductDetailInfoScreen },
  toggles,
};
