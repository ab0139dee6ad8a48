import type { ScrollEvent } from './types';

/** Scroll events count from the left on every platform; this counts from the first item. */
export function getStartOffset({ nativeEvent }: ScrollEvent, isRTL: boolean): number {
  const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
  return isRTL ? contentSize.width - layoutMeasurement.width - contentOffset.x : contentOffset.x;
}

/** The page that a horizontal pager shows, counted from its first. */
export function getPageIndex(event: ScrollEvent, isRTL: boolean): number {
  const { width } = event.nativeEvent.layoutMeasurement;
  return width ? Math.max(0, Math.round(getStartOffset(event, isRTL) / width)) : 0;
}
