import type { GestureResponderEvent, NativeTouchEvent } from 'react-native';

import { swallowNextClick } from './swallowNextClick';

const DOUBLE_PRESS_MS = 500;

/** How far apart the two presses of a double press can land. */
const REACH = 24;

/** How far a finger moves before the platform scrolls. */
const SLOP = 8;

let last = {
  at: -Infinity,
  x: 0,
  y: 0,
  isSecond: false,
  target: undefined as GestureResponderEvent['target'],
};

const distanceFrom = ({ x, y }: typeof last, { pageX, pageY }: NativeTouchEvent) =>
  Math.hypot(pageX - x, pageY - y);

const isRecent = () => Math.abs(Date.now() - last.at) < DOUBLE_PRESS_MS;

/**
 * For the view around the app. It keeps the second press of a double press to itself if the first has put
 * something else under the finger, such as the next row or a sheet.
 */
export const pressRoot = {
  onStartShouldSetResponderCapture({ nativeEvent, target }: GestureResponderEvent): boolean {
    const { pageX: x, pageY: y } = nativeEvent;
    const isSecond = isRecent() && distanceFrom(last, nativeEvent) < REACH;
    // An icon takes no touch itself, so this is its control, wherever in it she presses.
    const isStray = isSecond && target !== last.target;
    last = { at: Date.now(), x, y, isSecond, target: isStray ? last.target : target };
    return isStray;
  },
  /** A finger that moves is no press. Else quick flicks through a list would be kept from it. */
  onMoveShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent): boolean {
    if (distanceFrom(last, nativeEvent) > SLOP) last.x = Infinity;
    return false;
  },
  // In a browser a control is pressed by the click that follows.
  onResponderRelease: swallowNextClick,
};

/** Whether she is pressing for the second time, for what must not happen twice. */
export const isSecondPress = (): boolean => last.isSecond && isRecent();
