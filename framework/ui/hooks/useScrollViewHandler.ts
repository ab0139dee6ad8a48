import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

export function useScrollViewHandler() {
  const translationY = useSharedValue(0);
  /** True while the view is freshly mounted: until its first scroll. */
  const isMounted = useSharedValue(true);

  const onScrollHandler = useAnimatedScrollHandler((event) => {
    translationY.set(event.contentOffset.y);
    isMounted.set(false);
  });

  return { onScrollHandler, translationY, isMounted };
}
