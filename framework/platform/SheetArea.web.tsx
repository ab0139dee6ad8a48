import type { ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import type { SheetAreaProps } from './SheetArea';

/** The sheet library's value for a height that is not known yet. */
const UNMEASURED = -999;
const offset = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * A covered screen measures as nothing, which makes a sheet lose its place. A modal sheet takes its
 * room from outside, so this one can keep the last true height.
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
