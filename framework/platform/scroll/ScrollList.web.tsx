/*
 * Chooses the browser's list by direction: a horizontal one goes to RowList, a vertical one to a
 * FlatList with gesture tracking and its own refresh control. Either way the caller's ref receives
 * a handle for scrolling.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { FlatList } from 'react-native';

import { toElement } from './browser/geometry';
import { LONG_LIST_PROPS } from './browser/longList';
import { RowList } from './browser/RowList';
import { useScrollGestures } from './browser/useScrollGestures';
import { RefreshControl } from './RefreshControl';
import type { ScrollListHandle, ScrollListProps } from './types';

export function ScrollList<Item>(props: ScrollListProps<Item>) {
  return props.horizontal ? <RowList {...props} /> : <ColumnList {...props} />;
}

function ColumnList<Item>({
  ref,
  isLong,
  refreshing = false,
  onRefresh,
  onScrollToIndexFailed,
  ...props
}: ScrollListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const watchGestures = useScrollGestures(props);
  // As a boolean it stays the same when the owner passes a new onRefresh function, so gesture
  // tracking isn't restarted on each render.
  const isRefreshable = Boolean(onRefresh);
  useImperativeHandle<ScrollListHandle | null, ScrollListHandle | null>(
    ref,
    () => list.current,
    [],
  );
  // Gaining or losing the refresh control replaces the scrolling element.
  useEffect(() => {
    watchGestures(toElement(list.current?.getScrollableNode()));
    return () => watchGestures(null);
  }, [watchGestures, isRefreshable]);

  // The order of the props matters: the caller's override the throttle and the long list settings,
  // but not the ones set after them.
  return (
    <FlatList
      scrollEventThrottle={16}
      {...(isLong && LONG_LIST_PROPS)}
      {...props}
      ref={list}
      showsVerticalScrollIndicator={false}
      onScrollToIndexFailed={(info) => onScrollToIndexFailed?.(info)}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    />
  );
}
