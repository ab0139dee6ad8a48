/*
 * Gathers the feature's reducers, sagas, hooks, screens and toggles into the one object it exports
 * as a module. The registry types are derived from the same objects, so what is registered and
 * what the rest of the app can name stay in step.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import * as entryHooks from './hooks/entry';
import { productPreview } from './model/preview';
import { recommendationBottomSheet } from './model/recommendationsSheet';
import { productDetails } from './model/reducer';
import * as deliverySagas from './sagas/delivery';
import * as pageSagas from './sagas/page';
import * as promotionSagas from './sagas/promotions';
import * as recommendationSagas from './sagas/recommendations';
import * as rootSagas from './sagas/root';
import * as sheetSagas from './sagas/sheets';
import { ProductDetailInfoScreen } from './screens/ProductDetailInfoScreen';
import { ProductDetailScreen } from './screens/ProductDetailScreen';
import { ProductDetailsDeliveryInformationScreen } from './screens/ProductDetailsDeliveryInformationScreen';
import { ProductDetailsSelectAddressScreen } from './screens/ProductDetailsSelectAddressScreen';
import { SizeGuideScreen } from './screens/SizeGuideScreen';
import { toggles } from './toggles';

/**
 * The keys are the names of the slices in RootState, which the selectors read, so a renamed key
 * has to change there too.
 */
const reducers = { productDetails, productPreview, recommendationBottomSheet };
/**
 * Every export of these files is registered under its own name. Names must be unique across them,
 * because a later spread replaces an earlier one.
 */
const sagas = {
  ...deliverySagas,
  ...pageSagas,
  ...promotionSagas,
  ...recommendationSagas,
  ...rootSagas,
  ...sheetSagas,
};
const hooks = { ...entryHooks };

/**
 * Declaration merging adds this feature's members to the shared interfaces. They follow from the
 * objects above, so a new saga or hook needs no type written here.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
}

export const productDetailsModule: FeatureModule = {
  reducers,
  sagas,
  hooks,
  screens: {
    ProductDetailInfoScreen,
    ProductDetailScreen,
    ProductDetailsDeliveryInformationScreen,
    ProductDetailsSelectAddressScreen,
    SizeGuideScreen,
  },
  toggles,
};
