/*
 * Holds the map's centre and zoom twice: as React state for drawing, and as a plain variable that
 * is up to date between renders. Each move updates both and then reports the centre; a flight is a
 * series of moves that ends by settling.
 */
import { useEffect, useRef, useState } from 'react';

import { project, unproject, type Viewpoint } from './projection';
import type { MapViewProps } from './types';

const FLIGHT_MS = 350;

/** The camera of the drawn map, which tells the map's listeners of every move. */
export function useViewpoint(props: MapViewProps) {
  const { center, zoom } = props.initialCamera;
  const [viewpoint, setViewpoint] = useState<Viewpoint>({ ...project(center), zoom });

  // The camera is built once, so it reads the props through this ref; otherwise it would go on
  // calling the first render's listeners.
  const listeners = useRef(props);
  useEffect(() => {
    listeners.current = props;
  });

  const [camera] = useState(() => {
    let current = viewpoint;
    let flight = 0;

    const stop = () => cancelAnimationFrame(flight);
    const settle = (isGesture: boolean) =>
      listeners.current.onRegionChangeComplete?.(unproject(current), { isGesture });

    function move(next: Viewpoint, isGesture: boolean) {
      // A move from elsewhere thus ends a running flight, which then doesn't settle.
      stop();
      current = next;
      setViewpoint(next);
      listeners.current.onRegionChange?.(unproject(next), { isGesture });
    }

    function flyTo(target: Viewpoint, isGesture: boolean) {
      // A flight begun during another starts from where the map is now, without a jump.
      const from = current;
      const start = performance.now();
      function step() {
        // Cubing slows the end: after 175 of 350 ms, left is 0.5 ** 3 = 0.125, so 87.5% of the way
        // is done.
        const left = Math.max(0, 1 - (performance.now() - start) / FLIGHT_MS) ** 3;
        const between = (key: keyof Viewpoint) => target[key] + (from[key] - target[key]) * left;
        move({ x: between('x'), y: between('y'), zoom: between('zoom') }, isGesture);
        if (left > 0) flight = requestAnimationFrame(step);
        else settle(isGesture);
      }
      step();
    }

    function announce() {
      listeners.current.onMapLoaded?.();
      settle(false);
    }

    return { get: () => current, move, flyTo, settle, stop, announce };
  });

  useEffect(() => camera.stop, [camera]);

  return [viewpoint, camera] as const;
}
