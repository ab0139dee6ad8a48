/*
 * Gives a browser scroller the event order of a phone: drag begin, drag end, momentum begin,
 * momentum end. `input` names what is dragging now and is empty while the scroller glides or
 * rests. Drags come from `trackDrag` and wheel turns from a listener, while scroll events keep
 * restarting a timer that runs out once the scroller is still. Settings are read at the moment of
 * use, so a render changes them without attaching again.
 */
import { useCallback, useEffect, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';

import { createScrollEvent } from './geometry';
import { trackDrag } from './trackDrag';

const REST_MS = 120;
const GLIDE_MS = 220;
const PAGE_TURN_DISTANCE = 40;

type Settings = Pick<
  ScrollViewProps,
  | 'horizontal'
  | 'scrollEnabled'
  | 'pagingEnabled'
  | 'snapToInterval'
  | 'onScrollBeginDrag'
  | 'onScrollEndDrag'
  | 'onMomentumScrollBegin'
  | 'onMomentumScrollEnd'
>;

function getLanding(from: number, distance: number, velocity: number, interval?: number) {
  // From 300, a drag of -50 at -0.5 points per ms lands at 300 + 50 + 110 = 460.
  if (!interval) return from - distance - velocity * GLIDE_MS;
  // With an interval of 300, a drag of -60 rounds to 0 pages but passes 40, so it turns one: from
  // 600 it lands at 900. A drag of -30 goes back to 600.
  const pages = Math.max(
    Math.round(Math.abs(distance) / interval),
    Math.abs(distance) > PAGE_TURN_DISTANCE ? 1 : 0,
  );
  return (Math.round(from / interval) - Math.sign(distance) * pages) * interval;
}

function attach(node: HTMLElement, getSettings: () => Settings, signal: AbortSignal) {
  let input: 'mouse' | 'touch' | 'wheel' | undefined;
  let from = 0;
  let restTimer: ReturnType<typeof setTimeout> | undefined;

  const isHorizontal = () => Boolean(getSettings().horizontal);
  const getOffset = () => (isHorizontal() ? node.scrollLeft : node.scrollTop);
  const scroll = (offset: number, behavior: ScrollBehavior) =>
    node.scroll({ [isHorizontal() ? 'left' : 'top']: offset, behavior });
  const emit = (name: Extract<keyof Settings, `on${string}`>) =>
    getSettings()[name]?.(createScrollEvent(node));

  function canScroll() {
    const overflow = isHorizontal()
      ? node.scrollWidth - node.clientWidth
      : node.scrollHeight - node.clientHeight;
    // The sizes are rounded to whole pixels, so an overflow of 1 may be no overflow at all.
    return getSettings().scrollEnabled !== false && overflow > 1;
  }

  function endDrag() {
    input = undefined;
    emit('onScrollEndDrag');
    emit('onMomentumScrollBegin');
  }

  function onRest() {
    // A wheel has no release, so its drag ends when the scroller comes to rest.
    if (input === 'wheel') endDrag();
    // A mouse or finger is still down; its `onEnd` starts the timer again.
    if (input) return;
    node.style.scrollSnapType = '';
    emit('onMomentumScrollEnd');
  }

  function awaitRest() {
    clearTimeout(restTimer);
    restTimer = setTimeout(onRest, REST_MS);
  }

  function onWheel({ deltaX, deltaY }: WheelEvent) {
    // Equal deltas count as vertical.
    const isAlongAxis = Math.abs(deltaX) > Math.abs(deltaY) === isHorizontal();
    if (input || !isAlongAxis || !canScroll()) return;
    input = 'wheel';
    emit('onScrollBeginDrag');
    awaitRest();
  }

  trackDrag(
    node,
    {
      axis: () => (isHorizontal() ? 'x' : 'y'),
      onStart(distance, isMouse) {
        // A pull down at the very top is left to an outer view.
        const isPullDown = !isHorizontal() && distance > 0 && node.scrollTop <= 0;
        if (isPullDown || !canScroll()) return false;
        input = isMouse ? 'mouse' : 'touch';
        from = getOffset();
        // With snapping on, the browser would pull each small step of the mouse back to a page.
        // `onRest` restores it.
        if (isMouse) node.style.scrollSnapType = 'none';
        emit('onScrollBeginDrag');
        return true;
      },
      onMove(distance) {
        if (input === 'mouse') scroll(from - distance, 'instant');
      },
      onEnd(distance, velocity) {
        const { pagingEnabled, snapToInterval } = getSettings();
        const pageSize = isHorizontal() ? node.clientWidth : node.clientHeight;
        const interval = snapToInterval ?? (pagingEnabled ? pageSize : undefined);
        // The browser glides and pages after a finger by itself.
        if (input === 'mouse' || snapToInterval)
          scroll(getLanding(from, distance, velocity, interval), 'smooth');
        endDrag();
        // A drag that ends where it should land causes no scroll event, so without this the
        // momentum would never end and snapping would stay off.
        awaitRest();
      },
    },
    signal,
  );
  node.addEventListener('scroll', awaitRest, { signal, passive: true });
  node.addEventListener('wheel', onWheel, { signal, passive: true });
  signal.addEventListener('abort', () => clearTimeout(restTimer));
}

/**
 * Lets a mouse drag and page a scroller, and sends the drag and momentum events of a phone. Call the
 * result with the scroller's element whenever that changes.
 */
export function useScrollGestures(settings: Settings): (node: HTMLElement | null) => void {
  const latest = useRef(settings);
  const attachment = useRef<AbortController>(null);
  useEffect(() => {
    latest.current = settings;
  });

  return useCallback((node) => {
    // The old listeners and timer go first; a null element stops there.
    attachment.current?.abort();
    attachment.current = new AbortController();
    if (node) attach(node, () => latest.current, attachment.current.signal);
  }, []);
}
