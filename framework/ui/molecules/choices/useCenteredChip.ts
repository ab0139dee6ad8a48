import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollViewInstance } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

/** Scrolls a row so that the selected chip stands in its middle, once all chips are measured. */
export function useCenteredChip(selectedIndex: number, chipCount: number) {
  const ref = useRef<ScrollViewInstance>(null);
  const frames = useRef(new Map<number, LayoutRectangle>());
  const widths = useRef({ contentWidth: 0, viewportWidth: 0 });

  // Measurements stay out of the state, or each would draw all the chips again.
  const centre = useStaticCallback(() => {
    const chip = frames.current.get(selectedIndex);
    const { contentWidth, viewportWidth } = widths.current;
    const allChipsMeasured = frames.current.size >= chipCount;
    if (!allChipsMeasured || !chip || !contentWidth) return;
    // Frames and offsets both count from the left, so this holds in either direction.
    ref.current?.scrollTo({ x: chip.x - (viewportWidth - chip.width) / 2, y: 0, animated: true });
  });
  useEffect(centre, [centre, selectedIndex]);

  function setWidth(name: keyof typeof widths.current, width: number) {
    if (widths.current[name] === width) return;
    widths.current[name] = width;
    centre();
  }

  return {
    rowProps: {
      ref,
      onLayout: (event: LayoutChangeEvent) =>
        setWidth('viewportWidth', event.nativeEvent.layout.width),
      onContentSizeChange: (width: number) => setWidth('contentWidth', width),
    },
    onChipLayout(index: number, event: LayoutChangeEvent) {
      const isNew = !frames.current.has(index);
      frames.current.set(index, event.nativeEvent.layout);
      if (isNew || index === selectedIndex) centre();
    },
  };
}
