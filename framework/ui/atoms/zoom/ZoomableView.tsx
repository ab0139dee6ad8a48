/*
 * Draws its children in an area that listens for a pinch, and during the pinch draws a second copy
 * at the same place through a portal. Both wear the same animated style, so they move as one. The
 * copy needs a top within the page, given or measured after mounting, and the current scroll
 * offset is taken from it. Until a top is known, only the view in place is magnified.
 */
import { use, useEffect, useRef, useState, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';

import { Portal } from '../../molecules/sheets/Portal';
import { PinchToZoomContext } from './PinchToZoomProvider';
import { usePinchToZoomAnimation } from './usePinchToZoomAnimation';

export interface ZoomableViewProps extends PropsWithChildren {
  width: number;
  height: number;
  /** The area's place in the page. Without it the area is measured. */
  position?: { left: number; top: number };
  /** What the enlarged copy shows instead of the children. */
  pushOnTopElement?: ReactNode;
}

const MEASURE_DELAY_MS = 100;

/** While the view is pinched, a copy of it is drawn above everything else, the tab bar included. */
export function ZoomableView({
  width,
  height,
  position,
  pushOnTopElement,
  children,
}: ZoomableViewProps): ReactNode {
  const { scrollYOffsetAnimatedValue: scrollY } = use(PinchToZoomContext);
  const { pinchHandler, zoomableViewAnimatedStyle, isZooming } = usePinchToZoomAnimation({
    width,
    height,
  });
  const areaRef = useRef<ViewInstance>(null);
  const [measuredTop, setMeasuredTop] = useState<number>();
  const [isCopyShown, setIsCopyShown] = useState(false);

  // The effect depends on whether there is a position, not on the object, which may be a new one
  // at every render.
  const isPlaced = position !== undefined;
  useEffect(() => {
    if (isPlaced) return;
    // Adding the offset gives a top that outlasts scrolling: 300 in the window at offset 200 is
    // 500 in the page.
    const timer = setTimeout(
      () => areaRef.current?.measureInWindow((_x, y) => setMeasuredTop(y + (scrollY?.get() ?? 0))),
      MEASURE_DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, [isPlaced, scrollY]);

  useAnimatedReaction(
    () => isZooming.get(),
    (isActive, wasActive) => {
      // The reaction runs on the UI thread, while React state is set on the RN thread. Comparing
      // first avoids a call for an unchanged value.
      if (isActive !== wasActive) scheduleOnRN(setIsCopyShown, isActive);
    },
  );

  const top = position?.top ?? measuredTop;
  // Turns the page's top back into one on the screen: 500 at offset 350 is drawn at 150.
  const followScroll = useAnimatedStyle(() => ({ top: (top ?? 0) - (scrollY?.get() ?? 0) }));
  const size = { width, height };

  return (
    <>
      <GestureDetector gesture={pinchHandler} touchAction="pan-y">
        <View ref={areaRef} collapsable={false} style={size}>
          <Animated.View style={[size, zoomableViewAnimatedStyle]}>{children}</Animated.View>
        </View>
      </GestureDetector>
      {isCopyShown && top !== undefined && (
        <Portal hostName={ROOT_PORTAL_HOST}>
          <Animated.View
            testID="zoomedCopy"
            style={[
              styles.portalContent,
              size,
              { start: position?.left ?? 0 },
              followScroll,
              zoomableViewAnimatedStyle,
            ]}
          >
            {pushOnTopElement ?? children}
          </Animated.View>
        </Portal>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  portalContent: { position: 'absolute', pointerEvents: 'none' },
});
