import { useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { getStartOffset } from '@framework/platform/scroll/offsets';
import type { ScrollEvent } from '@framework/platform/scroll/types';

const CHEVRON_MS = 200;

const widthOf = ({ nativeEvent }: LayoutChangeEvent) => Math.round(nativeEvent.layout.width);

/** Pages a row of swatches with a chevron, which vanishes at the row's end. */
export function useScrollActions(isRTL: boolean) {
  const scrollViewRef = useRef<ScrollViewInstance>(null);
  const startOffset = useRef(0);
  const [frameWidth, setFrameWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  const scale = useSharedValue(1);
  const chevronStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const overflow = contentWidth - frameWidth;

  return {
    scrollViewRef,
    chevronStyle,
    hasChevron: frameWidth > 0 && overflow > 0,
    onLayoutHandler: (event: LayoutChangeEvent) => setFrameWidth(widthOf(event)),
    onContentLayout: (event: LayoutChangeEvent) => setContentWidth(widthOf(event)),
    onScrollHandler: (event: ScrollEvent) => {
      startOffset.current = getStartOffset(event, isRTL);
      const isAtEnd = Math.ceil(startOffset.current) >= overflow;
      scale.set(withTiming(isAtEnd ? 0 : 1, { duration: CHEVRON_MS }));
    },
    nextSwatchesHandler: () => {
      const next = Math.min(startOffset.current + frameWidth, overflow);
      scrollViewRef.current?.scrollTo({ x: isRTL ? overflow - next : next, y: 0, animated: true });
    },
  };
}
