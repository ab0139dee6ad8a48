import { useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { isIOS } from '@framework/platform/os';

import type { MapLocation } from '../../model/types';
import type { MapData } from './useMapData';

/** Android's map settles a little off the place that it was sent to. */
const DECIMALS = isIOS ? 6 : 3;

const rounded = ({ latitude, longitude }: MapLocation) =>
  `${latitude.toFixed(DECIMALS)},${longitude.toFixed(DECIMALS)}`;

interface Movement {
  isGesture?: boolean;
}

/** Only the shopper's own drags ask for an address; the app's camera moves never do. */
export function usePinMovement(
  { mapRef, userCurrentLocation, fetchAddressData }: MapData,
  { width, height }: { width: number; height: number },
) {
  const [isMovedByGesture, setIsMovedByGesture] = useState(false);
  const [isDragging, setIsDragging] = useState(false);
  const hasSettledBefore = useRef(false);
  const locationButtonScale = useSharedValue(userCurrentLocation ? 0 : 1);

  async function readPin(isGesture?: boolean) {
    // A map that is being torn down has no answer.
    const pin = await mapRef.current
      ?.coordinateForPoint({ x: width / 2, y: height / 2 })
      .catch(() => undefined);
    if (!pin) return;

    const isAtDevice = userCurrentLocation && rounded(userCurrentLocation) === rounded(pin);
    locationButtonScale.set(withTiming(isAtDevice ? 0 : 1));
    if (isGesture && hasSettledBefore.current) fetchAddressData(pin);
    hasSettledBefore.current = true;
  }

  return {
    isMovedByGesture,
    isDragging,
    locationButtonScale,
    onRegionChange: useStaticCallback((_: MapLocation, { isGesture }: Movement) => {
      if (!isGesture) return;
      setIsMovedByGesture(true);
      setIsDragging(true);
    }),
    onRegionChangeComplete: useStaticCallback((_: MapLocation, { isGesture }: Movement) => {
      const reading = height > 0 ? readPin(isGesture) : Promise.resolve();
      void reading.then(() => setIsDragging(false));
    }),
  };
}
