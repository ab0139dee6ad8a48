import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import * as eventSenders from './hooks/eventSenders';
import { useBannerAnalytics } from './hooks/useBannerAnalytics';
import { useFieldErrorAnalytics } from './hooks/useFieldErrorAnalytics';
import { useGenericProductListAnalytics } from './hooks/useGenericProductListAnalytics';
import { analytics } from './model/reducer';
import { useAnalyticsContext } from './shared/AnalyticsContext';
import { useAdjust } from './shared/useAdjust';
import { useProductListViewabilityLogic } from './shared/useProductListViewabilityLogic';

const reducers = { analytics };

const hooks = {
  ...eventSenders,
  useAdjust,
  useAnalyticsContext,
  useBannerAnalytics,
  useFieldErrorAnalytics,
  useGenericProductListAnalytics,
  useProductListViewabilityLogic,
};

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Hooks extends Entries<typeof hooks> {}
}

export const analyticsModule: FeatureModule = {
  reducers,
  persist: { analytics: { whitelist: ['itemListAttributes', 'userFirstOrderData'] } },
  hooks,
};
