import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedStyle, useDerivedValue, useSharedValue } from 'react-native-reanimated';

/**
 * Keeps the middle of a map in the middle of what its sheet leaves visible, until the sheet covers
 * `percentage` of the area above `bottomInset`, or all the way with `followsFully`.
 */
export function useMapUnderSheet(percentage: number, bottomInset = 0, followsFully = false) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const { height } = size;
  const leastVisibleHeight = height && (height - bottomInset) * (1 - percentage / 100);

  const animatedPosition = useSharedValue(0);
  const highestTop = followsFully ? 0 : leastVisibleHeight;
  const shift = useDerivedValue(
    () => Math.min(0, Math.max(highestTop, animatedPosition.get()) - height) / 2,
  );
  const shiftStyle = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));

  const onLayout = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A covered screen can measure as nothing.
    if (layout.height > 0) setSize({ width: layout.width, height: layout.height });
  }, []);

  return { size, leastVisibleHeight, animatedPosition, shift, shiftStyle, onLayout };
}
