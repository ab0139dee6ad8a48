import type { GestureResponderEvent } from 'react-native';

import { swallowNextClick } from './swallowNextClick';

/** As phones measure it. Steady presses on Back, page by page, are slower. */
const DOUBLE_PRESS_MS = 350;

/** For what must not happen twice. */
const PAUSE_MS = 500;

/** How far apart the two presses of a double press can land. */
const REACH = 24;

/** How far a finger moves before the platform scrolls. */
const SLOP = 8;

const readTouch = ({ nativeEvent, target }: GestureResponderEvent) => ({
  at: Date.now(),
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
  target,
});
type Touch = ReturnType<typeof readTouch>;

const distance = (a: Touch, b: Touch) => Math.hypot(a.x - b.x, a.y - b.y);

const isRepeated = (first: Touch, second: Touch, withinMs: number) =>
  Math.abs(second.at - first.at) < withinMs && distance(first, second) < REACH;

const NONE: Touch = { at: -Infinity, x: 0, y: 0, target: undefined };
let last = NONE;
let lastPressed = NONE;

/**
 * For the view around the app. It keeps the second press of a double press to itself if the first has put
 * something else under the finger, such as the next row or a sheet.
 */
export const pressRoot = {
  onStartShouldSetResponderCapture(event: GestureResponderEvent): boolean {
    const touch = readTouch(event);
    // An icon takes no touch itself, so this is its control, wherever in it she presses.
    const isStray = isRepeated(last, touch, DOUBLE_PRESS_MS) && touch.target !== last.target;
    if (!isStray) last = touch;
    return isStray;
  },
  /** A finger that moves is no press. Else quick flicks through a list would be kept from it. */
  onMoveShouldSetResponderCapture(event: GestureResponderEvent): boolean {
    if (distance(last, readTouch(event)) > SLOP) last.x = Infinity;
    return false;
  },
  // In a browser a control is pressed by the click that follows.
  onResponderRelease: swallowNextClick,
};

/**
 * For what must not happen twice: drops the second press of a double press. A touch that has pressed nothing
 * is no first press, as when it has only stopped a list that was gliding.
 */
export function pressOnce(press: () => unknown): void {
  const isSecond = last !== lastPressed && isRepeated(lastPressed, last, PAUSE_MS);
  lastPressed = last;
  if (!isSecond) press();
}
