import {
  AccessibilityInfo,
  type GestureResponderEvent,
  type HostInstance,
  type PointerEvent,
  type ViewStyle,
} from 'react-native';

/**
 * For the style of a button: an iPhone's screen reader presses whatever lies in its middle, such as the
 * text, but can only return to the button itself.
 */
export const pressedAsOne: ViewStyle = { pointerEvents: 'box-only' };

let lastPressed: HostInstance | undefined;

/** A phone doesn't tell where its screen reader is, but it is on what the shopper presses with it. */
export function notePress({ target }: GestureResponderEvent | PointerEvent): void {
  if (typeof target === 'object') lastPressed = target;
}

function focusOn(view: HostInstance | null | undefined) {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

/** Moves the screen reader to a view that has just come up, and returns what moves it back. */
export function moveReaderTo(view: HostInstance | null): () => void {
  const before = lastPressed;
  focusOn(view);
  return () => focusOn(before);
}
