/*
 * Fades its children in over 250 ms while they rise 12 points into place, once per mount.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import Animated from 'react-native-reanimated';

const rise = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: 12 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
  animationDuration: 250,
};

export function ExperimentalMountAnimation({ children }: PropsWithChildren): ReactNode {
  return <Animated.View style={rise}>{children}</Animated.View>;
}
