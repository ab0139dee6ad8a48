import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use, useCallback, useRef } from 'react';
import type { ScrollViewInstance, ViewInstance } from 'react-native';
import {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import { isAndroid } from '@framework/platform/os';

const STRIP_HEIGHT = 36;
const STRIP_MS = 100;
const EXTRA_MARGIN = isAndroid ? 24 : 0;

/** Grows a strip with the name and price above the bottom bar once those have scrolled away. */
export function useProductDetailsAnimation(
  scrollY: SharedValue<number>,
  isMounted: SharedValue<boolean>,
) {
  const scrollViewRef = useRef<ScrollViewInstance>(null);
  const productDetailsAttributeRef = useRef<ViewInstance>(null);
  const blockBottom = useSharedValue(Infinity);
  const margin = (use(BottomTabBarHeightContext) ?? 0) + EXTRA_MARGIN;

  const onProductDetailsAttributeLayout = useCallback(() => {
    // Measured against the content, so that the answer does not depend on how far it is scrolled.
    const content = scrollViewRef.current?.getInnerViewRef();
    if (!content) return;
    productDetailsAttributeRef.current?.measureLayout(content, (_x, top, _width, height) =>
      blockBottom.set(top + height),
    );
  }, [blockBottom]);

  const isStripUp = useDerivedValue(
    () => !isMounted.get() && scrollY.get() >= blockBottom.get() - margin,
  );
  const bottomBarAdditonalTopContentStyles = useAnimatedStyle(() => ({
    height: withTiming(isStripUp.get() ? STRIP_HEIGHT : 0, { duration: STRIP_MS }),
  }));

  return {
    scrollViewRef,
    productDetailsAttributeRef,
    onProductDetailsAttributeLayout,
    bottomBarAdditonalTopContentStyles,
  };
}
