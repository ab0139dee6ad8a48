/*
 * Turns a pinch into a transform that several views can wear. Activation stores the first focal
 * point, updates change the scale and the shift, and release animates both back to rest. The state
 * lives in shared values, which the gesture's worklets and the animated style read without a
 * render. isZooming outlasts the gesture itself, until the way back is finished.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { usePinchGesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const CENTRE = { x: 0, y: 0 };

/** Magnifies about the pinch's first focal point, follows the fingers and returns on release. */
export function usePinchToZoomAnimation({ width, height }: { width: number; height: number }) {
  const isZooming = useSharedValue(false);
  const scale = useSharedValue(1);
  const translationX = useSharedValue(0);
  const translationY = useSharedValue(0);
  const origin = useSharedValue(CENTRE);
  /** The point from which the fingers' movement is measured. */
  const transOrigin = useSharedValue(CENTRE);
  const lastScale = useSharedValue(1);
  const prevNumberOfPointers = useSharedValue(0);

  // Measures from the view's centre, about which transforms scale: x 120 in a width of 200 becomes
  // 20.
  const fromCentre = (event: { focalX: number; focalY: number }) => {
    'worklet';
    return { x: event.focalX - width / 2, y: event.focalY - height / 2 };
  };

  const finishAtRest = (isFinished?: boolean) => {
    'worklet';
    // Runs after each of the three animations, and only the last to arrive finds everything at
    // rest. An interrupted animation is not finished and must not end the zoom.
    if (isFinished && scale.get() === 1 && !translationX.get() && !translationY.get())
      isZooming.set(false);
  };

  const pinchHandler = usePinchGesture({
    testID: 'pinchToZoom',
    onActivate: (event) => {
      'worklet';
      isZooming.set(true);
      origin.set(fromCentre(event));
      transOrigin.set(fromCentre(event));
      lastScale.set(1);
      prevNumberOfPointers.set(event.numberOfPointers);
    },
    onUpdate: (event) => {
      'worklet';
      const focal = fromCentre(event);
      // The focal point leaps when a finger is lifted or put down; the picture must not.
      if (event.numberOfPointers !== prevNumberOfPointers.get()) {
        // With the shift at -20 and the new focal point at 70, the origin becomes 50, and 50 - 70
        // gives -20 again.
        transOrigin.set({ x: translationX.get() + focal.x, y: translationY.get() + focal.y });
      }
      prevNumberOfPointers.set(event.numberOfPointers);

      // Adds the change since the last event, so a pinch held at 1 grows as soon as the fingers
      // part: from 0.5 to 0.75 gives 1.25.
      scale.set(Math.max(scale.get() + event.scale - lastScale.get(), 1));
      lastScale.set(event.scale);
      translationX.set(transOrigin.get().x - focal.x);
      translationY.set(transOrigin.get().y - focal.y);
    },
    onDeactivate: () => {
      'worklet';
      scale.set(withTiming(1, undefined, finishAtRest));
      translationX.set(withTiming(0, undefined, finishAtRest));
      translationY.set(withTiming(0, undefined, finishAtRest));
    },
  });

  const navigation = use(NavigationContext);
  // Leaving the screen ends the zoom at once. These plain values run no finishAtRest, so isZooming
  // is cleared by hand; the listener's own unsubscribe function serves as the cleanup.
  useEffect(
    () =>
      navigation?.addListener('beforeRemove', () => {
        scale.set(1);
        translationX.set(0);
        translationY.set(0);
        isZooming.set(false);
      }),
    [navigation, scale, translationX, translationY, isZooming],
  );

  // The last entries apply first: the origin moves to the centre, is scaled there and moves back,
  // so the point under the fingers stays put.
  const zoomableViewAnimatedStyle = useAnimatedStyle(() => {
    const { x, y } = origin.get();
    return {
      transform: [
        { translateX: x - translationX.get() },
        { translateY: y - translationY.get() },
        { scale: scale.get() },
        { translateX: -x },
        { translateY: -y },
      ],
    };
  });

  return { pinchHandler, zoomableViewAnimatedStyle, isZooming };
}
