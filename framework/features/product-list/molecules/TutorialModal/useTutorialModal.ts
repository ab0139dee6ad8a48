/*
 * Measures an element's place in the window at a fixed interval while `visible` holds. The caller
 * must put `elementRef` on a view; `position` is undefined until the first measurement, 100 ms
 * after the start at the earliest, and keeps its last value afterwards.
 */
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { Dimensions, type View } from 'react-native';

import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import { useLocale } from '@framework/services/hooks';

import type { ElementPosition } from '../../model/tutorial';

const MEASURE_INTERVAL_MS = 100;

/** Follows the element while the tutorial shows, as banners that load above it push it down. */
export function useTutorialModal(visible: boolean) {
  const { isRTL } = useLocale();
  const elementRef = useRef<ComponentRef<typeof View>>(null);
  const [position, setPosition] = useState<ElementPosition>();

  useEffect(() => {
    if (!visible) return;
    const measure = () =>
      elementRef.current?.measureInWindow((x, top, width, height) => {
        // Turns the left edge into a distance from the right for right-to-left text: in a window
        // 400 wide, x 300 and width 80 give 20.
        const start = isRTL ? Dimensions.get('window').width - x - width : x;
        const measured = { start, top, width, height };
        // Returning the known object lets React skip the render when nothing has moved.
        setPosition((known) => (isDeepEqual(known, measured) ? known : measured));
      });
    const timer = setInterval(measure, MEASURE_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [visible, isRTL]);

  return { elementRef, position };
}
