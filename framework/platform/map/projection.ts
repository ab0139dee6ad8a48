/*
 * Converts between places on earth and pixels of a map view by way of the unit square of Web
 * Mercator. A place is projected onto the square, measured from the viewpoint's centre and scaled
 * to pixels; the way back reverses these steps. Nothing here keeps state.
 */
import type { EdgePadding, LatLng, Point } from './types';

/** A centre on the Web Mercator square, whose sides run from 0 to 1, and a zoom. */
export interface Viewpoint extends Point {
  zoom: number;
}

export interface Size {
  width: number;
  height: number;
}

const MIN_ZOOM = 3;
const MAX_ZOOM = 19;
const RADIANS = Math.PI / 180;

/**
 * The side of the whole world in pixels: 256 at zoom 0 and doubling with each level, so 2048 at
 * zoom 3.
 */
export const worldSize = (zoom: number) => 256 * 2 ** zoom;
export const clampZoom = (zoom: number) => Math.min(MAX_ZOOM, Math.max(MIN_ZOOM, zoom));

/**
 * Latitude 0 and longitude 0 land on 0.5, 0.5. As on a screen, y grows towards the south.
 */
export const project = ({ latitude, longitude }: LatLng): Point => ({
  x: longitude / 360 + 0.5,
  y: 0.5 - Math.asinh(Math.tan(latitude * RADIANS)) / (2 * Math.PI),
});

export const unproject = ({ x, y }: Point): LatLng => ({
  latitude: Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) / RADIANS,
  longitude: (x - 0.5) * 360,
});

/** The viewpoint that lies so many pixels to the right and down. */
export const shift = ({ x, y, zoom }: Viewpoint, right: number, down: number): Viewpoint => ({
  x: x + right / worldSize(zoom),
  y: y + down / worldSize(zoom),
  zoom,
});

export function toScreen(place: LatLng, viewpoint: Viewpoint, { width, height }: Size): Point {
  const { x, y } = project(place);
  const scale = worldSize(viewpoint.zoom);
  return { x: (x - viewpoint.x) * scale + width / 2, y: (y - viewpoint.y) * scale + height / 2 };
}

export const toPlace = ({ x, y }: Point, viewpoint: Viewpoint, { width, height }: Size): LatLng =>
  unproject(shift(viewpoint, x - width / 2, y - height / 2));

const NO_PADDING = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * Needs at least one place: the middle of an empty list is NaN.
 */
export function fit(
  places: LatLng[],
  size: Size,
  { top, right, bottom, left }: EdgePadding = NO_PADDING,
): Viewpoint {
  const points = places.map(project);
  const along = (axis: keyof Point, room: number) => {
    const values = points.map((point) => point[axis]);
    const [low, high] = [Math.min(...values), Math.max(...values)];
    // A room of at least 1 keeps the logarithm defined when the padding exceeds the view.
    // Coinciding places divide by zero, and clampZoom brings the resulting Infinity down to 19.
    return {
      middle: (low + high) / 2,
      zoom: Math.log2(Math.max(room, 1) / (high - low) / worldSize(0)),
    };
  };
  const across = along('x', size.width - left - right);
  const down = along('y', size.height - top - bottom);
  const zoom = clampZoom(Math.min(across.zoom, down.zoom));
  // With top 50 and bottom 250 the centre moves 100 pixels down, which lifts the places into the
  // free area.
  return shift({ x: across.middle, y: down.middle, zoom }, (right - left) / 2, (bottom - top) / 2);
}
