/*
 * Ties a sheet, two hooks and a saga to feature flags. Each hook names a `defaultReturnValue`, so
 * its callers can still read the fields they expect. The recommendations sheet and its saga share
 * one flag and so switch together.
 */
import type { ToggleConfig } from '@framework/core/toggles/types';

import { idleSizeGuide } from './shared/idleSizeGuide';

export const sheetsToggles: ToggleConfig = {
  components: {
    organisms: { RecommendationsCarouselBottomSheet: ['bottomSheetRecommendations'] },
  },
  hooks: {
    useProductPreviewOnlineReturnsAnalytics: {
      flags: ['onlineReturns'],
      defaultReturnValue: { returnEligibilityEventProp: {} },
    },
    useProductSizeGuide: {
      flags: ['sizeGuide'],
      defaultReturnValue: idleSizeGuide,
    },
  },
  sagas: {
    fetchBottomSheetRecommendationsSaga: { flags: ['bottomSheetRecommendations'] },
  },
};
