/*
 * Makes the browser's scroll view take and report offsets as a phone does. When the view mounts,
 * its element is kept for scroll events, handed to gesture tracking and given a scrollTo of its
 * own before the caller's ref sees it.
 */
import { useCallback, useRef, type Ref } from 'react';
import {
  ScrollView as BaseScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  type ScrollViewScrollToOptions,
} from 'react-native';

import { createScrollEvent, getLeftOverflow, toBehavior, toElement } from './browser/geometry';
import { useScrollGestures } from './browser/useScrollGestures';

function withPhoneOffsets(instance: ScrollViewInstance | null) {
  const node = toElement(instance);
  if (!instance || !node) return instance;
  return Object.assign(instance, {
    // Right to left, a browser counts from 0 into negative numbers: with an overflow of 300, x 0
    // becomes left -300. An axis left out goes to 0.
    scrollTo: ({ x = 0, y = 0, animated }: ScrollViewScrollToOptions) =>
      node.scroll({ left: x - getLeftOverflow(node), top: y, behavior: toBehavior(animated) }),
  });
}

export function ScrollView({
  ref,
  onScroll,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) {
  const node = useRef<HTMLElement>(null);
  const watchGestures = useScrollGestures(props);
  // Must keep its identity between renders: React detaches and reattaches a changed ref callback,
  // which would restart gesture tracking.
  const setInstance = useCallback(
    (instance: ScrollViewInstance | null) => {
      node.current = toElement(instance);
      watchGestures(node.current);
      const handle = withPhoneOffsets(instance);
      if (typeof ref === 'function') ref(handle);
      else if (ref) ref.current = handle;
    },
    [ref, watchGestures],
  );

  return (
    <BaseScrollView
      scrollEventThrottle={16}
      {...props}
      ref={setInstance}
      pagingEnabled={props.pagingEnabled && !props.snapToInterval}
      // A desktop scroll bar takes width from the content; a phone's does not.
      showsVerticalScrollIndicator={false}
      onScroll={() => node.current && onScroll?.(createScrollEvent(node.current))}
    />
  );
}
