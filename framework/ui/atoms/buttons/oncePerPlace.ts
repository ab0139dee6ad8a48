import type { GestureResponderEvent } from 'react-native';

const DOUBLE_PRESS_MS = 500;

/** How far apart the two presses of a double press can land. */
const REACH = 48;

let last = { at: -Infinity, x: 0, y: 0 };

/**
 * Drops the second press of a double press, also when the first has put another button under the finger,
 * such as the next row's or the next step's.
 */
export const oncePerPlace =
  (onPress: (event: GestureResponderEvent) => unknown) =>
  (event: GestureResponderEvent): void => {
    const { pageX: x, pageY: y } = event.nativeEvent;
    const at = Date.now();
    const isNear = Math.hypot(x - last.x, y - last.y) < REACH;
    const isSecond = isNear && Math.abs(at - last.at) < DOUBLE_PRESS_MS;
    last = { at, x, y };
    // A press from a keyboard has no position.
    if (!isSecond || (x === 0 && y === 0)) onPress(event);
  };
