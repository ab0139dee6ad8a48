import { useEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { SheetPosition } from '@framework/features/addresses/model/sheet';
import { useMapUnderSheet } from '@framework/features/addresses/shared/useMapUnderSheet';

import type { MapClickAndCollectData } from './useMapClickAndCollectData';

const HYBRID_PERCENTAGE = 55;
const SNAP_POINTS = [70, `${HYBRID_PERCENTAGE}%`, '100%'] as const;
const MARKER_ROOM = 50;

/** How the map and the sheet share the screen. */
export function useMapClickAndCollect({
  bottomSheetProps,
  bottomSheetInitialIndex,
  selectedItem,
  resetSelectedItem,
  onVerticalEdgeChange,
}: MapClickAndCollectData) {
  const { bottom } = useSafeAreaInsets();
  // On a short screen a chosen store lifts the sheet past the hybrid point, over the map's button.
  const layout = useMapUnderSheet(HYBRID_PERCENTAGE, bottom, !!selectedItem);
  const [isMapViewMode, setIsMapViewMode] = useState(bottomSheetInitialIndex === SheetPosition.low);

  const hasReported = useRef(false);
  const { height } = layout.size;
  const verticalEdge = height && MARKER_ROOM + (height - layout.leastVisibleHeight) / 2;
  useEffect(() => onVerticalEdgeChange(verticalEdge), [verticalEdge, onVerticalEdgeChange]);

  return {
    ...layout,
    isMapViewMode,
    snapPoints: SNAP_POINTS,
    middleHeight: height - bottom - layout.leastVisibleHeight,
    onLinkPress: useStaticCallback(() =>
      bottomSheetProps.snapToIndex(isMapViewMode ? SheetPosition.full : SheetPosition.low),
    ),
    onSheetRaised: useStaticCallback(() => bottomSheetProps.snapToIndex(SheetPosition.low)),
    onBottomMenuPositionChange: useStaticCallback((index: number) => {
      setIsMapViewMode(index < SheetPosition.hybrid);
      // The sheet also reports its opening position, which must not undo the choice of a marker.
      const isEntry = !hasReported.current && index === bottomSheetInitialIndex;
      hasReported.current = true;
      if (index > SheetPosition.low && !isEntry) resetSelectedItem();
    }),
  };
}
