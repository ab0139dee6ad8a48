import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';

import { ScrollView } from '../ScrollView';
import type { ScrollListHandle, ScrollListProps } from '../types';
import { isRightToLeft, toBehavior, toElement } from './geometry';
import { useDrawnCells } from './useDrawnCells';
import { getCells, useRowViewability } from './useRowViewability';

/**
 * The browser's virtualised list miscounts right to left. Rows are short, so all of one is drawn:
 * the cells in view at once, and the others when the screen has settled.
 */
export function RowList<Item>({
  ref,
  data,
  renderItem,
  keyExtractor,
  ItemSeparatorComponent,
  ListHeaderComponent,
  ListFooterComponent,
  ListEmptyComponent,
  viewabilityConfigCallbackPairs,
  initialNumToRender = 5,
  onEndReached,
  onMomentumScrollEnd,
  ...props
}: ScrollListProps<Item>) {
  const view = useRef<ScrollViewInstance>(null);
  const keys = data.map((item, index) => keyExtractor?.(item, index) ?? String(index));
  const firstCell = ListHeaderComponent ? 1 : 0;
  const isPaged = props.pagingEnabled && !props.snapToInterval;
  const { drawnCount, whenWhole } = useDrawnCells(data.length, isPaged ? 1 : initialNumToRender);
  const isWhole = drawnCount === data.length;
  useRowViewability(
    { view, data, keys, firstCell },
    isWhole ? viewabilityConfigCallbackPairs : undefined,
  );

  // The shopper can turn to a page before it is drawn, so the page takes its room at once: the row's whole
  // width, which is not measured, as that would lay the screen out once more for each row.
  useLayoutEffect(() => {
    const scroller = toElement(view.current);
    if (!isPaged || isWhole || !scroller) return;
    const pages = getCells(scroller).map(toElement);
    const setWidth = (width: string) =>
      pages.forEach((page) => page?.style.setProperty('min-width', width));
    scroller.style.containerType = 'inline-size';
    setWidth('100cqw');
    return () => setWidth('');
  }, [isPaged, isWhole]);

  useImperativeHandle(ref, () => {
    const scroller = toElement(view.current);
    const scrollTo = (offset: number, animated?: boolean) =>
      scroller?.scroll({
        left: isRightToLeft(scroller) ? -offset : offset,
        behavior: toBehavior(animated),
      });
    const scrollToIndex: ScrollListHandle['scrollToIndex'] = ({
      index,
      animated,
      viewOffset = 0,
      viewPosition = 0,
    }) => {
      const cell = scroller && getCells(scroller)[index + firstCell]?.getBoundingClientRect();
      if (!cell) return;
      const frame = scroller.getBoundingClientRect();
      const inset = isRightToLeft(scroller) ? frame.right - cell.right : cell.left - frame.left;
      const start = Math.abs(scroller.scrollLeft) + inset;
      scrollTo(start - viewOffset - viewPosition * (frame.width - cell.width), animated);
    };
    return {
      scrollToOffset: ({ offset, animated }) => whenWhole(() => scrollTo(offset, animated)),
      scrollToEnd: (params) =>
        whenWhole(() => scrollTo(scroller?.scrollWidth ?? 0, params?.animated)),
      scrollToIndex: (params) => whenWhole(() => scrollToIndex(params)),
    };
  }, [firstCell, whenWhole]);

  return (
    <ScrollView
      {...props}
      ref={view}
      onMomentumScrollEnd={(event) => {
        onMomentumScrollEnd?.(event);
        const scroller = toElement(view.current);
        if (
          scroller &&
          Math.abs(scroller.scrollLeft) + 2 * scroller.clientWidth >= scroller.scrollWidth
        )
          onEndReached?.();
      }}
    >
      {ListHeaderComponent && <View>{ListHeaderComponent}</View>}
      {data.slice(0, isPaged ? data.length : drawnCount).map((item, index) => (
        <View key={keys[index]} style={[styles.cell, isPaged && styles.page]}>
          {index < drawnCount && renderItem({ item, index })}
          {ItemSeparatorComponent && index < data.length - 1 && <ItemSeparatorComponent />}
        </View>
      ))}
      {data.length === 0 && ListEmptyComponent}
      {ListFooterComponent}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  cell: { flexDirection: 'row' },
  // A paging scroll view puts each child into a column of its own, which the cell must fill.
  page: { flexGrow: 1 },
});
