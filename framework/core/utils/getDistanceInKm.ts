/**
 * Computes the great-circle distance between two places, given in degrees, by the haversine
 * formula on a spherical Earth.
 */
interface Place {
  latitude: number;
  longitude: number;
}

const EARTH_RADIUS_KM = 6371;

const radians = (degrees: number) => (degrees * Math.PI) / 180;
const haversine = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;

export function getDistanceInKm(from: Place, to: Place): number {
  const narrowing = Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude));
  const share =
    haversine(to.latitude - from.latitude) + narrowing * haversine(to.longitude - from.longitude);
  // Rounding could lift the share above 1, where `asin` gives NaN.
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(Math.min(share, 1)));
}
