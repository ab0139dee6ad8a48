import { useMemo } from 'react';

export const QUIET_PERIOD_MS = 500;

function guard<Event>(onPress: (event: Event) => unknown) {
  let lastPressAt = -Infinity;
  return (event: Event) => {
    const now = Date.now();
    // The device's clock may be set back between two presses.
    const isQuiet = Math.abs(now - lastPressAt) >= QUIET_PERIOD_MS;
    lastPressAt = now;
    if (isQuiet) onPress(event);
  };
}

/** Passes a press on only after a quiet period; a dropped press starts the period again. */
export function useGuardedPress<Event>(onPress: (event: Event) => unknown) {
  return useMemo(() => guard(onPress), [onPress]);
}
