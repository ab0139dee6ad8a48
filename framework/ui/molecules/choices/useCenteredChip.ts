import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollViewInstance } from 'react-native';

/** Scrolls a row so that the selected chip stands in its middle, once all chips are measured. */
export function useCenteredChip(selectedIndex: number, chipCount: number) {
  const ref = useRef<ScrollViewInstance>(null);
  const frames = useRef(new Map<number, LayoutRectangle>());
  const [contentWidth, setContentWidth] = useState(0);
  const [viewportWidth, setViewportWidth] = useState(0);
  const [allChipsMeasured, setAllChipsMeasured] = useState(false);

  useEffect(() => {
    const chip = frames.current.get(selectedIndex);
    if (!allChipsMeasured || !chip || !contentWidth) return;
    // Frames and offsets both count from the left, so this holds in either direction.
    ref.current?.scrollTo({ x: chip.x - (viewportWidth - chip.width) / 2, y: 0, animated: true });
  }, [selectedIndex, contentWidth, viewportWidth, allChipsMeasured]);

  return {
    rowProps: {
      ref,
      onLayout: (event: LayoutChangeEvent) => setViewportWidth(event.nativeEvent.layout.width),
      onContentSizeChange: (width: number) => setContentWidth(width),
    },
    onChipLayout(index: number, event: LayoutChangeEvent) {
      frames.current.set(index, event.nativeEvent.layout);
      if (frames.current.size >= chipCount) setAllChipsMeasured(true);
    },
  };
}
