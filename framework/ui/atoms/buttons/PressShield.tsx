import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';

/** How far apart the two presses of a double press can land. */
export const REACH = 48;

/** Enough for a second press. Longer would get in the way of scrolling. */
const SHIELD_MS = 300;

const shields = new Set<(place: { y: number }) => void>();

/** For a moment, nothing at this height of the screen can be pressed. */
export const shieldFromPress = (y: number): void => shields.forEach((cover) => cover({ y }));

export function PressShield(): ReactNode {
  const [place, cover] = useState<{ y: number }>();

  useEffect(() => {
    shields.add(cover);
    return () => void shields.delete(cover);
  }, []);
  useEffect(() => {
    const timer = place && setTimeout(() => cover(undefined), SHIELD_MS);
    return () => clearTimeout(timer);
  }, [place]);

  return (
    place && (
      <View
        style={{ position: 'absolute', start: 0, end: 0, top: place.y - REACH, height: 2 * REACH }}
        onStartShouldSetResponder={() => true}
      />
    )
  );
}
