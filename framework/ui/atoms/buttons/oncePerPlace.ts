import type { GestureResponderEvent } from 'react-native';

import { QUIET_PERIOD_MS } from './useGuardedPress';

/** How far apart the two presses of a double press can land. */
const REACH = 48;

let last = { at: -Infinity, x: 0, y: 0 };

/**
 * For a button that takes its own row away: the next row moves up under the second press of a
 * double press, which must not take that row too.
 */
export const oncePerPlace =
  (onPress: () => void) =>
  ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent): void => {
    const at = Date.now();
    const isSecond =
      Math.abs(at - last.at) < QUIET_PERIOD_MS && Math.hypot(x - last.x, y - last.y) < REACH;
    last = { at, x, y };
    if (!isSecond) onPress();
  };
