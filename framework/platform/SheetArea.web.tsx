import type { ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import type { SheetAreaProps } from './SheetArea';

/** The sheet library's value for a height that is not known yet. */
const UNMEASURED = -999;
const offset = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * In a browser a covered screen has no height, and a sheet that measured that would lose its place. A
 * modal sheet takes its height from outside, so here it gets the last one that was not 0.
 */
export function SheetArea({ children }: SheetAreaProps): ReactNode {
  const containerLayoutState = useSharedValue({ height: UNMEASURED, offset });

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (layout.height > 0) containerLayoutState.set({ height: layout.height, offset });
  }

  return (
    <View style={styles.area} onLayout={measure}>
      {children({ $modal: true, containerLayoutState })}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
