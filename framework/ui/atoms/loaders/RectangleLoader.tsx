/*
 * Draws a placeholder block of a given size while content loads. A second layer covers the base
 * colour and fades in and out without end, so the block drifts between the two colours.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';

import { useTheme } from '../../theme/useTheme';

export interface RectangleLoaderProps {
  width: DimensionValue;
  height: DimensionValue;
  backgroundColor?: string;
  /** The colour that pulses over the background. */
  foregroundColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Alternating runs of 800 ms make one full fade in and out last 1600 ms, with no jump between
 * runs.
 */
const pulse = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 800,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

export function RectangleLoader({
  width,
  height,
  backgroundColor,
  foregroundColor,
  style,
  testID,
}: RectangleLoaderProps): ReactNode {
  const { background } = useTheme().colors;

  // style comes last, so it can override the size and the colour.
  return (
    <View
      testID={testID}
      aria-busy
      style={[{ width, height, backgroundColor: backgroundColor ?? background.option4 }, style]}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: foregroundColor ?? background.option2 },
          pulse,
        ]}
      />
    </View>
  );
}
