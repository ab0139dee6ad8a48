/*
 * Gives a component the ref for its bottom sheet, functions that drive the sheet through that ref,
 * and a shared value that starts at `initialIndex`.
 */
import { useMemo, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import type { BottomSheetHandle } from '../molecules/sheets/BottomSheet';

type SnapToIndex = BottomSheetHandle['snapToIndex'];
type SnapToPosition = BottomSheetHandle['snapToPosition'];

export function useBottomSheet(initialIndex = 0) {
  const bottomSheetRef = useRef<BottomSheetHandle>(null);
  const animatedIndex = useSharedValue(initialIndex);

  // The state's initializer runs once, so these functions stay the same for the owner's lifetime.
  // Each looks up the ref when called, and does nothing while no sheet is mounted.
  const [controls] = useState(() => ({
    expand: () => bottomSheetRef.current?.expand(),
    collapse: () => bottomSheetRef.current?.collapse(),
    close: () => bottomSheetRef.current?.close(),
    forceClose: () => bottomSheetRef.current?.forceClose(),
    snapToIndex: (...args: Parameters<SnapToIndex>) => bottomSheetRef.current?.snapToIndex(...args),
    snapToPosition: (...args: Parameters<SnapToPosition>) =>
      bottomSheetRef.current?.snapToPosition(...args),
  }));

  return useMemo(() => ({ ...controls, bottomSheetRef, animatedIndex }), [controls, animatedIndex]);
}
