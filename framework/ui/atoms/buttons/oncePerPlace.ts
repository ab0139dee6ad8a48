import type { GestureResponderEvent } from 'react-native';

import { REACH, shieldFromPress } from './PressShield';
import { QUIET_PERIOD_MS } from './useGuardedPress';

let last = { at: -Infinity, x: 0, y: 0 };

/**
 * For a button that takes its own row away: what lies below moves up under the second press of a
 * double press, which must neither take the next row too nor open anything.
 */
export const oncePerPlace =
  (onPress: () => void) =>
  ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent): void => {
    const at = Date.now();
    const isSecond =
      Math.abs(at - last.at) < QUIET_PERIOD_MS && Math.hypot(x - last.x, y - last.y) < REACH;
    last = { at, x, y };
    if (isSecond) return;
    onPress();
    // A screen reader's press has no place.
    if (y) shieldFromPress(y);
  };
