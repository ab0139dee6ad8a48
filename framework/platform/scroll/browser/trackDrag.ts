/*
 * Turns mouse and touch presses on an element into drags along one axis and passes them to the
 * caller's handlers. A press puts its move and release listeners on the window, so a drag carries
 * on outside the element. The first move past the slop settles whether the press becomes a drag;
 * after that, moves report the distance from the press, and the release adds a velocity. Nested
 * elements share `claimedPresses`, so a press drives one of them at most.
 */
import { swallowNextClick } from '../../swallowNextClick';

const SLOP = 6;

export interface DragHandlers {
  axis: () => 'x' | 'y';
  /** Asked once the pointer has moved along the axis; false leaves the drag to an outer view. */
  onStart: (distance: number, isMouse: boolean) => boolean;
  onMove: (distance: number) => void;
  /** The velocity is in points per millisecond. */
  onEnd: (distance: number, velocity: number) => void;
}

// Inner views hear a press first, so the innermost one that wants the drag gets it.
const claimedPresses = new WeakSet<Event>();

function getPoint(event: MouseEvent | TouchEvent) {
  const source = event instanceof MouseEvent ? event : event.changedTouches[0];
  return { x: source?.clientX ?? 0, y: source?.clientY ?? 0 };
}

/** Follows mouse and finger drags that start inside `node`, until `signal` aborts. */
export function trackDrag(node: HTMLElement, handlers: DragHandlers, signal: AbortSignal): void {
  function onPress(press: MouseEvent | TouchEvent) {
    const isMouse = press instanceof MouseEvent;
    const isInField = press.target instanceof Element && press.target.closest('input, textarea');
    if (isMouse && (press.button !== 0 || isInField)) return;

    const axis = handlers.axis();
    const origin = getPoint(press);
    const gesture = new AbortController();
    let isDragging = false;
    let last = { distance: 0, time: press.timeStamp, velocity: 0 };

    function onMove(event: MouseEvent | TouchEvent) {
      const point = getPoint(event);
      const distance = point[axis] - origin[axis];
      if (!isDragging) {
        const travel = Math.max(Math.abs(point.x - origin.x), Math.abs(point.y - origin.y));
        if (travel < SLOP) return;
        // A move of 3 across and 10 down travels 10, so it is along `y` and not along `x`.
        const isAlongAxis = Math.abs(distance) === travel;
        // `onStart` comes last because it may already act on the drag. A refusal ends the gesture,
        // so this press is not asked about again.
        isDragging =
          isAlongAxis && !claimedPresses.has(press) && handlers.onStart(distance, isMouse);
        if (!isDragging) return gesture.abort();
        claimedPresses.add(press);
      }
      if (isMouse) window.getSelection()?.removeAllRanges();
      // The floor of 8 ms tames moves that come almost together: 4 points in 1 ms give 0.5, not 4.
      const velocity = (distance - last.distance) / Math.max(8, event.timeStamp - last.time);
      last = { distance, time: event.timeStamp, velocity };
      handlers.onMove(distance);
    }

    function onRelease(event: Event) {
      gesture.abort();
      if (!isDragging) return;
      if (isMouse) swallowNextClick();
      // A pointer held still for more than 80 ms before the release has lost its speed.
      handlers.onEnd(last.distance, event.timeStamp - last.time > 80 ? 0 : last.velocity);
    }

    const options = { capture: true, signal: AbortSignal.any([signal, gesture.signal]) };
    window.addEventListener(isMouse ? 'mousemove' : 'touchmove', onMove, options);
    window.addEventListener(isMouse ? 'mouseup' : 'touchend', onRelease, options);
    window.addEventListener('touchcancel', onRelease, options);
  }

  node.addEventListener('mousedown', onPress, { signal });
  node.addEventListener('touchstart', onPress, { signal, passive: true });
  node.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
}
