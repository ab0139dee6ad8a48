/*
 * Links a scrolling view to a button that appears after more than one view height of scrolling and
 * brings the view back to its top. The button is told through its handle, not through state here,
 * so scrolling does not render the owner again.
 */
import { useMemo, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { ScrollEvent, ScrollListHandle } from '@framework/platform/scroll/types';

import type { ScrollToTopButtonHandle } from '../molecules/lists/ScrollToTopButton';

export type ScrollToTopProps = ReturnType<typeof useScrollToTopButton>;

/** Give `listRef` and `onScroll` to a list or a scroll view, and `buttonRef` to the button. */
export function useScrollToTopButton(onExtraScroll?: (event: ScrollEvent) => void) {
  const buttonRef = useRef<ScrollToTopButtonHandle>(null);
  const list = useRef<ScrollListHandle | ScrollViewInstance | null>(null);

  const onScroll = useStaticCallback((event: ScrollEvent) => {
    const { contentOffset, layoutMeasurement } = event.nativeEvent;
    // In a view 600 high the button stays hidden at an offset of 600 and shows beyond it.
    buttonRef.current?.setIsShown(contentOffset.y > layoutMeasurement.height);
    onExtraScroll?.(event);
  });

  return useMemo(
    () => ({
      buttonRef,
      onScroll,
      // A newly attached list starts with the button hidden, whatever the one before it had
      // scrolled to.
      listRef: (instance: typeof list.current) => {
        list.current = instance;
        buttonRef.current?.setIsShown(false);
      },
      scrollToTop: (animated = true) => {
        if (!list.current) return;
        // Lists and plain scroll views name this call differently, so the method that is present
        // decides.
        if ('scrollToOffset' in list.current) list.current.scrollToOffset({ offset: 0, animated });
        else list.current.scrollTo({ y: 0, animated });
      },
    }),
    [onScroll],
  );
}
