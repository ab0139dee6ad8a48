import { useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { getStartOffset } from '@framework/platform/scroll/offsets';
import type { ScrollEvent } from '@framework/platform/scroll/types';

const CHEVRON_MS = 200;

/** Pages a row of swatches with a chevron, which vanishes at the row's end. */
export function useScrollActions(isRTL: boolean) {
  const scrollViewRef = useRef<ScrollViewInstance>(null);
  const startOffset = useRef(0);
  const widths = useRef({ frame: 0, content: 0 });
  const [hasChevron, setHasChevron] = useState(false);
  const scale = useSharedValue(1);
  const chevronStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const getOverflow = () => widths.current.content - widths.current.frame;

  // Only the chevron is state: a list has many of these rows, and most never need one.
  const measure = (name: 'frame' | 'content', width: number) => {
    // In a browser a covered screen measures as nothing.
    if (width === 0) return;
    widths.current[name] = Math.round(width);
    setHasChevron(widths.current.frame > 0 && getOverflow() > 0);
  };

  return {
    scrollViewRef,
    chevronStyle,
    hasChevron,
    onLayoutHandler: ({ nativeEvent }: LayoutChangeEvent) =>
      measure('frame', nativeEvent.layout.width),
    onContentSizeChange: (width: number) => measure('content', width),
    onScrollHandler: (event: ScrollEvent) => {
      startOffset.current = getStartOffset(event, isRTL);
      const isAtEnd = Math.ceil(startOffset.current) >= getOverflow();
      scale.set(withTiming(isAtEnd ? 0 : 1, { duration: CHEVRON_MS }));
    },
    nextSwatchesHandler: () => {
      const overflow = getOverflow();
      const next = Math.min(startOffset.current + widths.current.frame, overflow);
      scrollViewRef.current?.scrollTo({ x: isRTL ? overflow - next : next, y: 0, animated: true });
    },
  };
}
