/*
 * Pages sideways through its children and reports the index of the current page, worked out from
 * the scroll event and the reading direction.
 */
import type { PropsWithChildren, ReactNode } from 'react';

import { getPageIndex } from '@framework/platform/scroll/offsets';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import type { ScrollEvent } from '@framework/platform/scroll/types';
import { useLocale } from '@framework/services/hooks';

interface SlidePagerProps extends PropsWithChildren {
  onIndexChange: (index: number) => void;
  testID?: string;
}

export function SlidePager({ onIndexChange, ...props }: SlidePagerProps): ReactNode {
  const { isRTL } = useLocale();
  // Runs during the scroll and again when it comes to rest, so `onIndexChange` can get the same
  // index several times and has to bear repeats.
  const follow = (event: ScrollEvent) => onIndexChange(getPageIndex(event, isRTL));

  return (
    <ScrollView
      {...props}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={200}
      onScroll={follow}
      // The throttle can swallow the last scroll event of a quick swipe.
      onMomentumScrollEnd={follow}
    />
  );
}
