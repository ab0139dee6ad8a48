/*
 * Draws a map on a canvas and lays markers over it as ordinary elements. The viewpoint and the
 * measured size decide both: a change of either redraws the streets, and the same render places
 * the markers through a context. Pointer, wheel and double click move the camera, as do the calls
 * on the ref. Nothing is reported as loaded, and no marker is shown, before the first layout with
 * a height.
 */
import {
  createContext,
  use,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type PointerEvent,
  type ReactNode,
} from 'react';
import { View } from 'react-native';

import { device } from '../standIns/device';
import { drawStreets } from './drawStreets.web';
import { clampZoom, fit, project, shift, toPlace, toScreen } from './projection';
import type { LatLng, MapMarkerProps, MapViewProps, Point } from './types';
import { useViewpoint } from './useViewpoint.web';

const DRAG_THRESHOLD = 3;
const WHEEL_PIXELS_PER_ZOOM = 250;
// As on a phone, the map reports itself loaded only after its owner has learnt its size.
const LOAD_MS = 100;

/**
 * Hands markers the projection of the current render, so they follow the map without knowing its
 * viewpoint or size.
 */
const Locate = createContext<(place: LatLng) => Point>(() => ({ x: 0, y: 0 }));

export function MapView(props: MapViewProps): ReactNode {
  const { ref, style, testID, children, showsUserLocation, onLayout, onPress } = props;
  const [viewpoint, camera] = useViewpoint(props);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const canvas = useRef<HTMLCanvasElement>(null);
  // Undefined while no pointer is down. Otherwise it holds the point from which the next move is
  // measured.
  const drag = useRef<Point & { hasMoved: boolean }>(undefined);
  const isLaidOut = size.height > 0;

  // A layout effect runs before the browser paints, so streets and markers move in the same frame.
  useLayoutEffect(() => {
    if (canvas.current) drawStreets(canvas.current, viewpoint, size);
  }, [viewpoint, size]);

  // Depends on there being a height, not on the size itself, so a later resize does not start the
  // wait again.
  useEffect(() => {
    if (!isLaidOut) return undefined;
    const timer = setTimeout(camera.announce, LOAD_MS);
    return () => clearTimeout(timer);
  }, [camera, isLaidOut]);

  useImperativeHandle(
    ref,
    () => ({
      // Without a zoom, the camera keeps the one it has. The last argument is false for the
      // owner's moves and true for the shopper's.
      animateCamera: ({ center, zoom = camera.get().zoom }) =>
        camera.flyTo({ ...project(center), zoom }, false),
      fitToCoordinates(places, options) {
        if (places.length > 0) camera.flyTo(fit(places, size, options?.edgePadding), false);
      },
      coordinateForPoint: async (point) => toPlace(point, camera.get(), size),
    }),
    [camera, size],
  );

  // Scrolling up by 250 pixels has a deltaY of -250, which zooms in by one step.
  const zoomBy = (steps: number) =>
    camera.flyTo({ ...camera.get(), zoom: clampZoom(camera.get().zoom + steps) }, true);

  function grab({ currentTarget, pointerId, clientX, clientY }: PointerEvent) {
    // With the capture, a drag goes on outside the canvas, and its end arrives as a lost capture,
    // even when the browser cancels the pointer.
    currentTarget.setPointerCapture(pointerId);
    drag.current = { x: clientX, y: clientY, hasMoved: false };
  }

  function pull({ clientX, clientY }: PointerEvent) {
    if (!drag.current) return;
    const [right, down] = [drag.current.x - clientX, drag.current.y - clientY];
    // A move of 2 right and 2 down is 2.8 pixels long and still counts as a press. The starting
    // point stays put until then, so a slow drag adds up and gets through.
    if (!drag.current.hasMoved && Math.hypot(right, down) < DRAG_THRESHOLD) return;
    drag.current = { x: clientX, y: clientY, hasMoved: true };
    camera.move(shift(camera.get(), right, down), true);
  }

  function release() {
    if (drag.current?.hasMoved) camera.settle(true);
    else if (drag.current) onPress?.();
    drag.current = undefined;
  }

  const locate = (place: LatLng) => toScreen(place, viewpoint, size);
  const userAt = showsUserLocation && device.position ? locate(device.position) : undefined;

  return (
    <View
      style={[styles.map, style]}
      testID={testID}
      onLayout={(event) => {
        const { width, height } = event.nativeEvent.layout;
        // A covered screen measures as nothing.
        if (height > 0) setSize({ width, height });
        onLayout?.(event);
      }}
    >
      <canvas
        ref={canvas}
        style={styles.canvas}
        onPointerDown={grab}
        onPointerMove={pull}
        onLostPointerCapture={release}
        onDoubleClick={() => zoomBy(1)}
        onWheel={({ deltaY }) => zoomBy(-deltaY / WHEEL_PIXELS_PER_ZOOM)}
      />
      {userAt && <div style={{ ...styles.user, left: userAt.x, top: userAt.y }} />}
      {isLaidOut && <Locate value={locate}>{children}</Locate>}
    </View>
  );
}

/**
 * A sibling of the canvas, so pressing it neither starts a drag nor counts as a press on the map.
 */
export function MapMarker({
  coordinate,
  children,
  zIndex,
  accessibilityLabel,
  testID,
  onPress,
}: MapMarkerProps): ReactNode {
  const { x, y } = use(Locate)(coordinate);
  return (
    <button
      type="button"
      aria-label={accessibilityLabel}
      data-testid={testID}
      style={{ ...styles.marker, left: x, top: y, zIndex }}
      onClick={() => onPress?.()}
    >
      {children}
    </button>
  );
}

/**
 * A marker's bottom centre sits on its place, while the user's dot is centred on it. Without
 * touchAction none, the browser would take a touch drag for scrolling and cancel the pointer.
 */
const styles = {
  map: { overflow: 'hidden' },
  canvas: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    cursor: 'grab',
    touchAction: 'none',
  },
  marker: {
    position: 'absolute',
    display: 'flex',
    transform: 'translate(-50%, -100%)',
    padding: 0,
    border: 0,
    background: 'none',
    cursor: 'pointer',
  },
  user: {
    position: 'absolute',
    width: 12,
    height: 12,
    transform: 'translate(-50%, -50%)',
    border: '2px solid #FFFFFF',
    borderRadius: '50%',
    background: '#4285F4',
    boxShadow: '0 0 0 8px rgba(66, 133, 244, 0.18)',
    pointerEvents: 'none',
  },
} as const;
