/*
 * Gathers the reducers, sagas, screens and toggles of the product sheets into one feature module.
 * The keys of `reducers` become names of state branches, and the `declare module` block adds them
 * and the sagas to the registry's types.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { productPreview } from './model/preview';
import { recommendationBottomSheet } from './model/recommendationsSheet';
import * as deliverySagas from './sagas/delivery';
import * as sheetSagas from './sagas/sheets';
import { ProductDetailsDeliveryInformationScreen } from './screens/ProductDetailsDeliveryInformationScreen';
import { ProductDetailsSelectAddressScreen } from './screens/ProductDetailsSelectAddressScreen';
import { SizeGuideScreen } from './screens/SizeGuideScreen';
import { sheetsToggles } from './sheetsToggles';

const reducers = { recommendationBottomSheet, productPreview };
/**
 * Both files are spread whole, so a new export in either joins the module. On an equal name the
 * delivery one would win.
 */
const sagas = { ...sheetSagas, ...deliverySagas };

declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
  interface RootState extends StateOf<typeof reducers> {}
}

/** The sheets and side screens around a product, most of which other features open too. */
export const productSheetsModule: FeatureModule = {
  reducers,
  sagas,
  screens: {
    SizeGuideScreen,
    ProductDetailsDeliveryInformationScreen,
    ProductDetailsSelectAddressScreen,
  },
  toggles: sheetsToggles,
};
