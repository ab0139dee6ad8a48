/*
 * Shows a loading ring: a still circle with a second one turning over it, of which only the top
 * side has the accent colour.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAtomStyles } from '@framework/core/registry';

export interface SpinnerLoaderProps {
  type?: 'big' | 'normal' | 'small';
  testID?: string;
}

/**
 * Linear timing and a full turn make the end of one run meet the start of the next.
 */
const spin = {
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: 800,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

export function SpinnerLoader({ type = 'big', testID }: SpinnerLoaderProps): ReactNode {
  const styles = useAtomStyles('spinnerLoaderStylesCreator');
  // type is also the prefix of the style names.
  const ring = [styles[`${type}Circle`], styles[`${type}Radius`]];

  return (
    <View testID={testID} role="progressbar" style={[styles.container, styles[type]]}>
      <View style={[styles.mainCircle, ring]} />
      <Animated.View renderToHardwareTextureAndroid style={[styles.animatedCircle, ring, spin]} />
    </View>
  );
}
