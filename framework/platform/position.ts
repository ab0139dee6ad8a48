import * as Location from 'expo-location';

export interface Position {
  latitude: number;
  longitude: number;
}

/** Waits for a fix without a time limit. A cached position up to `maximumAge` ms old will do. */
export async function getPosition(maximumAge: number): Promise<Position> {
  const { coords } =
    (await Location.getLastKnownPositionAsync({ maxAge: maximumAge })) ??
    (await Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High }));
  return { latitude: coords.latitude, longitude: coords.longitude };
}
