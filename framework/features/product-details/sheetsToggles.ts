import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';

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
      defaultReturnValue: {
        isCategorySizeGuide: false,
        isSizeGuideLoading: false,
        pageBlocks: [],
        currentProductSize: null,
        setCurrentProductSize: noop,
        sizeGuideProduct: null,
        showCategorySizeGuide: noop,
        onRemoveSizeGuideProduct: noop,
        measureUnits: [],
        showMeasurementSwitcher: false,
        currentMeasurementSwitcherIndex: 0,
        onMeasureUnitsIndexChange: noop,
      },
    },
  },
  sagas: {
    fetchBottomSheetRecommendationsSaga: { flags: ['bottomSheetRecommendations'] },
  },
};
