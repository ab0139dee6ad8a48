/*
 * Scrolls a strip of tabs so that the selected one sits in the middle, once the caller allows it
 * and the strip is ready. The caller attaches `flatListRef` to the list and calls `onTabsReady`;
 * before that, a change of selection scrolls nothing.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

import type { ScrollListHandle } from '@framework/platform/scroll/types';

interface ScrollTabAnimationOptions {
  canStartAnimation: boolean;
  selectedTabIndex: number;
  tabs: readonly unknown[];
  onTabReadyHandler?: () => void;
}

/** Keeps the selected tab in the middle of its strip. */
export function useScrollTabAnimation({
  canStartAnimation,
  selectedTabIndex,
  tabs,
  onTabReadyHandler,
}: ScrollTabAnimationOptions) {
  const flatListRef = useRef<ScrollListHandle>(null);
  const [areTabsReady, setAreTabsReady] = useState(false);
  // Keeps an index of -1, or one past the end of a shortened list, from reaching `scrollToIndex`.
  const isTabShown = selectedTabIndex >= 0 && selectedTabIndex < tabs.length;

  const onTabsReady = useCallback(() => {
    setAreTabsReady(true);
    onTabReadyHandler?.();
  }, [onTabReadyHandler]);

  useEffect(() => {
    if (!canStartAnimation || !areTabsReady || !isTabShown) return;
    flatListRef.current?.scrollToIndex({ index: selectedTabIndex, viewPosition: 0.5 });
  }, [canStartAnimation, areTabsReady, isTabShown, selectedTabIndex]);

  return { flatListRef, onTabsReady };
}
