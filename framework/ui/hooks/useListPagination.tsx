import { useLayoutEffect, useMemo, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAtom } from '@framework/core/registry';
import type { ScrollEvent } from '@framework/platform/scroll/types';

export interface ListPaginationOptions {
  loadMore: () => void;
  isLoading: boolean;
  hasMore: boolean;
  onEndReachedThreshold?: number;
  isHorizontalList?: boolean;
}

const FOOTER_SIZE = 32;
// A list reports its end by itself when the footer goes. A later report comes from a scroll.
const SETTLING_MS = 500;

function LoadingFooter(): ReactNode {
  const SpinnerLoader = useAtom('SpinnerLoader');
  return (
    <View style={[styles.centred, styles.footer]}>
      <SpinnerLoader testID="buttonLoader" type="small" />
    </View>
  );
}

/**
 * Props for an endless list: one page per arrival at its end. A page that failed is asked for
 * again when the shopper next scrolls there, never automatically.
 */
export function useListPagination({
  loadMore,
  isLoading,
  hasMore,
  onEndReachedThreshold = 0.75,
  isHorizontalList = false,
}: ListPaginationOptions) {
  const paging = useRef({ length: 0, isRequested: false, isEndHandled: false, settledAt: 0 });

  useLayoutEffect(() => {
    if (isLoading) return;
    paging.current.isRequested = false;
    paging.current.settledAt = Date.now() + SETTLING_MS;
  }, [isLoading]);

  const requestPage = useStaticCallback(() => {
    if (!hasMore || paging.current.isRequested) return;
    paging.current.isRequested = true;
    paging.current.isEndHandled = true;
    loadMore();
  });

  const onEndReached = useStaticCallback(() => {
    if (!paging.current.isEndHandled || Date.now() >= paging.current.settledAt) requestPage();
  });

  // A list that is at its end already does not report it again when it is pulled further.
  const onScrollEndDrag = useStaticCallback(({ nativeEvent }: ScrollEvent) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isAtEnd = contentOffset.y + layoutMeasurement.height >= contentSize.height - FOOTER_SIZE;
    if (!isHorizontalList && paging.current.isEndHandled && isAtEnd) requestPage();
  });

  const onContentSizeChange = useStaticCallback((width: number, height: number) => {
    const length = isHorizontalList ? width : height;
    if (Math.abs(Math.round(length - paging.current.length)) > FOOTER_SIZE)
      paging.current.isEndHandled = false;
    paging.current.length = length;
    paging.current.settledAt = Date.now() + SETTLING_MS;
  });

  return useMemo(
    () => ({
      onContentSizeChange,
      onEndReached,
      onEndReachedThreshold,
      onScrollEndDrag,
      scrollEventThrottle: 16,
      ListFooterComponentStyle: styles.centred,
      ListFooterComponent: isLoading ? <LoadingFooter /> : undefined,
    }),
    [onContentSizeChange, onEndReached, onEndReachedThreshold, onScrollEndDrag, isLoading],
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  footer: { width: FOOTER_SIZE, height: FOOTER_SIZE, alignSelf: 'center' },
});
