/*
 * Builds a map camera over a point, at country zoom by default.
 */
import type { MapCamera } from '@framework/platform/map/types';

import type { MapLocation } from '../model/types';

const COUNTRY_ZOOM = 10;

export const cameraAbove = (center: MapLocation, zoom = COUNTRY_ZOOM): MapCamera => ({
  center,
  zoom,
  altitude: 1000,
});
