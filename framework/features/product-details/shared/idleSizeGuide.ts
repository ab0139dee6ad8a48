import { noop } from '@framework/core/toggles/idle';

/** What a size-guide hook gives in a market without size guides. */
export const idleSizeGuide = {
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
};
