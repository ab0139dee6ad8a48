import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

export function useScrollViewHandler() {
  const translationY = useSharedValue(0);
  /** True while the view is freshly mounted: until its first scroll. */
  const isMounted = useSharedValue(true);

  const onScrollHandler = useAnimatedScrollHandler((event) => {
    // In a browser a covered screen has no height, and reports itself as scrolled to the top.
    if (event.layoutMeasurement.height === 0) return;
    translationY.set(event.contentOffset.y);
    isMounted.set(false);
  });

  return { onScrollHandler, translationY, isMounted };
}
