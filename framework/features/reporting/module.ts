/*
 * Bundles the reporting feature's sagas, hooks and toggles into one module for the framework, and
 * adds the sagas and hooks to the registry's types.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useSuperCategoryAnalytics } from './hooks/useSuperCategoryAnalytics';
import { useTabOptionsAnalytics } from './hooks/useTabOptionsAnalytics';
import * as dyPageViews from './sagas/dyPageViews';
import * as mergeCart from './sagas/mergeCart';
import * as performance from './sagas/performance';
import * as purchase from './sagas/purchase';
import { performanceRootSaga } from './sagas/root';
import * as screenTracking from './sagas/screenTracking';
import { toggles } from './toggles';

/**
 * The namespaces are spread whole, so each export of those files becomes a registry entry, and on
 * equal names the later one wins.
 */
const sagas = {
  ...dyPageViews,
  ...mergeCart,
  ...performance,
  performanceRootSaga,
  ...purchase,
  ...screenTracking,
};
const hooks = { useSuperCategoryAnalytics, useTabOptionsAnalytics };

declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
}

export const reportingModule: FeatureModule = { sagas, hooks, toggles };
