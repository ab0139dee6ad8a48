import type { ScrollEvent } from '../types';

export const isRightToLeft = (node: HTMLElement) => getComputedStyle(node).direction === 'rtl';

/** In Arabic a browser counts down from 0 at the right edge, and a phone up from 0 at the left one. */
export const getLeftOverflow = (node: HTMLElement) =>
  isRightToLeft(node) ? node.scrollWidth - node.clientWidth : 0;

export const toBehavior = (animated = true): ScrollBehavior => (animated ? 'smooth' : 'instant');

/** The node's position as a phone would report it. */
export function createScrollEvent(node: HTMLElement): ScrollEvent {
  const nativeEvent = {
    contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
    contentOffset: { x: node.scrollLeft + getLeftOverflow(node), y: node.scrollTop },
    contentSize: { width: node.scrollWidth, height: node.scrollHeight },
    layoutMeasurement: { width: node.clientWidth, height: node.clientHeight },
  };
  // Like react-native-web's own scroll events, it has none of a synthetic event's methods.
  return { nativeEvent, timeStamp: Date.now() } as ScrollEvent;
}

/** In the browser a view's ref is its element. */
export const toElement = (instance: unknown) => (instance instanceof HTMLElement ? instance : null);
