/*
 * Handles pinch, drag and double tap together over a clipped page. The gestures write scale and
 * offset to shared values, and the animated style reads them without a React render. The parent
 * holds `isZoomed`: the end of a pinch or double tap reports it, and it comes back to enable
 * dragging.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface ZoomablePageProps {
  width: number;
  height: number;
  isZoomed: boolean;
  onZoomChange: (isZoomed: boolean) => void;
  children: ReactNode;
}

/**
 * A pinch is held between 1 and this scale.
 */
const MAX_SCALE = 4;
const DOUBLE_TAP_SCALE = 2;
const DOUBLE_TAP_MS = 400;

/** Zooms on a pinch or a double tap and stays zoomed, so that the picture can be dragged about. */
export function ZoomablePage({
  width,
  height,
  isZoomed,
  onZoomChange,
  children,
}: ZoomablePageProps): ReactNode {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  // The scaled picture overhangs each edge by half of its extra size, which is as far as it may
  // move without baring the background. With a side of 400 at scale 2 the limit is 200, so 250
  // becomes 200; at scale 1 the limit is 0.
  const keepInFrame = (offset: number, side: number) => {
    'worklet';
    const limit = (side * (scale.get() - 1)) / 2;
    return Math.min(Math.max(offset, -limit), limit);
  };

  // `scaleChange` is the factor since the last event, so it multiplies the current scale. The
  // callback is a React-side function, so the worklet must schedule it instead of calling it.
  const pinch = Gesture.Pinch()
    .onChange(({ scaleChange }) =>
      scale.set(Math.min(Math.max(scale.get() * scaleChange, 1), MAX_SCALE)),
    )
    .onEnd(() => scheduleOnRN(onZoomChange, scale.get() > 1));

  // Disabled until zoomed, which leaves drags to the list around the page. Storing the clamped
  // offset means a drag past the edge responds at once when it turns back.
  const pan = Gesture.Pan()
    .enabled(isZoomed)
    .onChange(({ changeX, changeY }) => {
      x.set(keepInFrame(x.get() + changeX, width));
      y.set(keepInFrame(y.get() + changeY, height));
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDelay(DOUBLE_TAP_MS)
    .maxDistance(20)
    .onEnd((tap) => {
      // Any scale above 1 counts as zoomed, so a double tap after a pinch to 1.5 zooms out.
      const willZoom = scale.get() === 1;
      if (willZoom) {
        // Keeps the tapped point under the finger. In a width of 400, a tap at 100 gives an offset
        // of 100: the point lies 100 left of centre, scaling moves it to 200 left, and the offset
        // brings it back.
        x.set((width / 2 - tap.x) * (DOUBLE_TAP_SCALE - 1));
        y.set((height / 2 - tap.y) * (DOUBLE_TAP_SCALE - 1));
      }
      scale.set(withTiming(willZoom ? DOUBLE_TAP_SCALE : 1));
      scheduleOnRN(onZoomChange, willZoom);
    });

  // Clamps again because the scale can shrink without a write to `x` or `y`. Zooming out relies on
  // this: as the scale falls to 1, both offsets are drawn as 0.
  const zoomStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: keepInFrame(x.get(), width) },
      { translateY: keepInFrame(y.get(), height) },
      { scale: scale.get() },
    ],
  }));

  return (
    <GestureDetector
      gesture={Gesture.Simultaneous(pinch, pan, doubleTap)}
      touchAction={isZoomed ? 'none' : 'pan-x'}
    >
      <View style={{ width, height, overflow: 'hidden' }}>
        <Animated.View style={[StyleSheet.absoluteFill, zoomStyle]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}
