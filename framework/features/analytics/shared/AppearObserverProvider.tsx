import { createContext, type ReactNode, useEffect, useMemo, useState } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { ScrollEvent } from '@framework/platform/scroll/types';

const CHECK_INTERVAL_MS = 100;

function createObserver() {
  const listeners = new Set<() => void>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  return {
    listeners,
    /** However often this is called, the lists measure themselves once per interval. */
    requestCheck: () => {
      timer ??= setTimeout(() => {
        timer = undefined;
        listeners.forEach((check) => check());
      }, CHECK_INTERVAL_MS);
    },
    stop: () => clearTimeout(timer),
  };
}

export const AppearObserverContext = createContext<ReturnType<typeof createObserver> | null>(null);

interface ObservedScrollProps {
  onScroll: (event: ScrollEvent) => void;
  onScrollEndDrag: () => void;
  onMomentumScrollEnd: () => void;
  onContentSizeChange: () => void;
  scrollEventThrottle: number;
}

interface AppearObserverProviderProps {
  onScroll?: (event: ScrollEvent) => void;
  /** Spread the props on the scroll view. One with a scroll handler of its own reports through the recorders. */
  children: (
    scrollProps: ObservedScrollProps,
    recorders: Record<'recordInteractionStart' | 'recordInteractionEnd', () => void>,
  ) => ReactNode;
}

/** Tells the product lists inside a scroll view when they may have entered or left the screen. */
export function AppearObserverProvider({
  onScroll,
  children,
}: AppearObserverProviderProps): ReactNode {
  const [observer] = useState(createObserver);
  const { requestCheck } = observer;
  useEffect(() => observer.stop, [observer]);

  const handleScroll = useStaticCallback((event: ScrollEvent) => {
    requestCheck();
    onScroll?.(event);
  });
  const recorders = useMemo(
    () => ({ recordInteractionStart: requestCheck, recordInteractionEnd: requestCheck }),
    [requestCheck],
  );
  const scrollProps = {
    onScroll: handleScroll,
    onScrollEndDrag: requestCheck,
    onMomentumScrollEnd: requestCheck,
    onContentSizeChange: requestCheck,
    scrollEventThrottle: 16,
  };

  return (
    <AppearObserverContext value={observer}>
      {children(scrollProps, recorders)}
    </AppearObserverContext>
  );
}
