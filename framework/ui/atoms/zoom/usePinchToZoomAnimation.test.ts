/*
 * Tests the pinch arithmetic without a device. The mocked gesture hook hands back its handlers,
 * which the tests call as if they were fingers, and the mocked animation hooks hold plain values
 * that change at once. Handlers and style are taken from one render, so they share the same
 * values.
 */
import { renderHook } from '@testing-library/react-native';

import { usePinchToZoomAnimation } from './usePinchToZoomAnimation';

type Handlers = Record<'onActivate' | 'onUpdate' | 'onDeactivate', (event: object) => void>;

jest.mock('react-native-gesture-handler', () => ({
  usePinchGesture: (handlers: Handlers) => handlers,
}));
// The kit's own mock makes new values at every render and freezes animated styles.
jest.mock('react-native-reanimated', () => ({
  useSharedValue: <Value>(value: Value) => ({
    get: () => value,
    set: (next: Value) => (value = next),
  }),
  // Returns the style's function itself, so that each call computes the transform from the current
  // values.
  useAnimatedStyle: (read: () => object) => read,
  withTiming: (target: number) => target,
}));

async function setUp() {
  const { result } = await renderHook(() => usePinchToZoomAnimation({ width: 200, height: 200 }));
  const fingers = result.current.pinchHandler as unknown as Handlers;
  const readStyle = result.current.zoomableViewAnimatedStyle as unknown as () => {
    transform: Record<string, number>[];
  };
  const event = (scale: number, focalX = 100, numberOfPointers = 2) => ({
    scale,
    focalX,
    focalY: 100,
    numberOfPointers,
  });

  return {
    start: () => fingers.onActivate(event(1)),
    release: () => fingers.onDeactivate({}),
    move(...motion: Parameters<typeof event>) {
      fingers.onUpdate(event(...motion));
      // Picks the first shift and the scale; the shift back to the origin is left out.
      const [x, , scale] = readStyle().transform;
      return { ...x, ...scale };
    },
  };
}

it('never shrinks the picture, and starts the next pinch without a jump', async () => {
  const { start, move, release } = await setUp();
  start();
  expect(move(0.5).scale).toBe(1);
  release();

  start();
  // The second pinch counts from 1 again. Were 0.5 still the last scale, the result would be 1.75.
  expect(move(1.25).scale).toBe(1.25);
});

it('keeps its place when a finger is lifted, then follows the other', async () => {
  const { start, move } = await setUp();
  start();
  expect(move(2, 120)).toEqual({ scale: 2, translateX: 20 });
  // The focal point leaps from 120 to 170 as a finger leaves, yet the shift stays 20; the next 10
  // points of movement make it 30.
  expect(move(2, 170, 1).translateX).toBe(20);
  expect(move(2, 180, 1).translateX).toBe(30);
});
