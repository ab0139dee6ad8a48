/*
 * Fades its children in over 250 ms when they mount.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

export interface FadeTransitionProps extends PropsWithChildren {
  noFade?: boolean;
  style?: StyleProp<ViewStyle>;
}

const fadeIn = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 250,
};

export function FadeTransition({ noFade, style, children }: FadeTransitionProps): ReactNode {
  // No view is drawn here, so `style` has no effect, and changing `noFade` later mounts the
  // children anew.
  if (noFade) return children;
  return <Animated.View style={[style, fadeIn]}>{children}</Animated.View>;
}
