/*
 * Assembles the analytics feature into one descriptor: its reducer, the fields to persist, sagas,
 * hooks and toggles. The `reducers`, `sagas` and `hooks` objects serve twice, as run-time values
 * in the descriptor and as the source of the types merged into the core registry.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import * as eventSenders from './hooks/eventSenders';
import { useFieldErrorAnalytics } from './hooks/useFieldErrorAnalytics';
import { useGenericProductListAnalytics } from './hooks/useGenericProductListAnalytics';
import { analytics } from './model/reducer';
import * as adPlatform from './sagas/adPlatform';
import * as algolia from './sagas/algolia';
import * as bagEvents from './sagas/bagEvents';
import * as cartCategories from './sagas/cartCategories';
import * as checkoutEvents from './sagas/checkoutEvents';
import * as dynamicYield from './sagas/dynamicYield';
import * as ecommerce from './sagas/ecommerce';
import * as exponea from './sagas/exponea';
import * as exponeaShopping from './sagas/exponeaShopping';
import * as firstOrder from './sagas/firstOrder';
import * as general from './sagas/general';
import * as interactions from './sagas/interactions';
import * as locationPermission from './sagas/locationPermission';
import * as plainEvents from './sagas/plainEvents';
import * as root from './sagas/root';
import * as routing from './sagas/routing';
import * as userProperties from './sagas/userProperties';
import { logAnalyticsErrorSaga, sendPurchaseEventErrorLogSaga } from './sagas/errors';
import { useAnalyticsContext } from './shared/AnalyticsContext';
import { useAdjust } from './shared/useAdjust';
import { useProductListViewabilityLogic } from './shared/useProductListViewabilityLogic';
import { toggles } from './toggles';

const reducers = { analytics };

/**
 * Spreading a namespace registers each run-time export of that file under its own name, which is
 * the name used on `injectSagas()`. If two files export the same name, the later spread wins.
 */
const sagas = {
  ...adPlatform,
  ...algolia,
  ...bagEvents,
  ...cartCategories,
  ...checkoutEvents,
  ...dynamicYield,
  ...ecommerce,
  ...exponea,
  ...exponeaShopping,
  ...firstOrder,
  ...general,
  ...interactions,
  ...locationPermission,
  ...plainEvents,
  ...root,
  ...routing,
  ...userProperties,
  logAnalyticsErrorSaga,
  sendPurchaseEventErrorLogSaga,
};

const hooks = {
  ...eventSenders,
  useAdjust,
  useAnalyticsContext,
  useFieldErrorAnalytics,
  useGenericProductListAnalytics,
  useProductListViewabilityLogic,
};

/**
 * Declaration merging extends the registry's interfaces and leaves no code behind. An entry added
 * to one of the objects above reaches these types without further edits.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
}

/**
 * The whitelist repeats field names of the reducer's state, so a field renamed there must be
 * renamed here. Sent order ids, cart categories, Algolia attributes and the banner are not listed.
 */
export const analyticsModule: FeatureModule = {
  reducers,
  persist: { analytics: { whitelist: ['itemListAttributes', 'userFirstOrderData'] } },
  sagas,
  hooks,
  toggles,
};
