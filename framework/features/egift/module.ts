/*
 * Gathers the feature's reducer, sagas, screens and toggle settings into the one object that the
 * app's module system takes. The same objects also feed the shared type registry, so what is
 * registered and what the types know come from one list. Whole saga modules are spread in, so a
 * function exported from one of them is registered under its own name without further work here.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { eGiftDetails } from './model/reducer';
import * as balance from './sagas/balance';
import * as linking from './sagas/linking';
import * as purchase from './sagas/purchase';
import * as redemption from './sagas/redemption';
import { eGiftRootSaga } from './sagas/root';
import * as amountScreens from './screens/amountScreens';
import { EGiftAddScreen } from './screens/EGiftAddScreen';
import { EGiftBalanceOtpScreen } from './screens/EGiftBalanceOtpScreen';
import { EGiftBalanceScreen } from './screens/EGiftBalanceScreen';
import { EGiftCategoryScreen } from './screens/EGiftCategoryScreen';
import { GiftCardDetailsScreen } from './screens/GiftCardDetailsScreen';
import { MyEGiftCardScreen } from './screens/MyEGiftCardScreen';
import * as personalisationScreens from './screens/personalisationScreens';
import { linkingEGiftCardFeatureToggleConfig } from './toggles';

const reducers = { eGiftDetails };
/**
 * On equal names a later spread replaces an earlier one, so exported names must differ across the
 * saga modules.
 */
const sagas = { eGiftRootSaga, ...balance, ...linking, ...purchase, ...redemption };
const screens = {
  ...amountScreens,
  ...personalisationScreens,
  EGiftAddScreen,
  EGiftBalanceOtpScreen,
  EGiftBalanceScreen,
  EGiftCategoryScreen,
  GiftCardDetailsScreen,
  MyEGiftCardScreen,
};

/**
 * Adds types only, by declaration merging; nothing runs here.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const eGiftModule: FeatureModule = {
  reducers,
  sagas,
  screens,
  toggles: linkingEGiftCardFeatureToggleConfig,
};
