/*
 * Fades its children in and out by animating the opacity of a wrapper that stays in place. A
 * shared value drives the animation, while a separate state decides whether the children exist.
 */
import { memo, useEffect, useState, type PropsWithChildren, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

interface FadeProps extends PropsWithChildren {
  visible: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Used for both the animation and the unmount timer, so that the children stay until the fade is
 * over.
 */
const FADE_MS = 500;

function useFadeAnimation(visible: boolean) {
  // Starts at the target, 1 or 0, so the first render shows no fade.
  const opacity = useSharedValue(Number(visible));
  useEffect(() => {
    opacity.set(
      withTiming(Number(visible), { duration: FADE_MS, easing: Easing.inOut(Easing.ease) }),
    );
  }, [opacity, visible]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

/** Its children are mounted only while they can be seen. */
export const Fade = memo(function Fade({ visible, style, children, testID }: FadeProps): ReactNode {
  const fading = useFadeAnimation(visible);
  const [isMounted, setIsMounted] = useState(visible);
  // Set during the render, so the children are there as the fade-in starts. The check on
  // `isMounted` keeps this from repeating without end.
  if (visible && !isMounted) setIsMounted(true);

  useEffect(() => {
    if (visible) return;
    const timer = setTimeout(() => setIsMounted(false), FADE_MS);
    // Becoming visible again within the half second cancels the pending unmount.
    return () => clearTimeout(timer);
  }, [visible]);

  return (
    <Animated.View testID={testID} style={[fading, style]}>
      {isMounted && children}
    </Animated.View>
  );
});
