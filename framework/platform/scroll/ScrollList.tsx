import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useImperativeHandle, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { ScrollListHandle, ScrollListProps } from './types';

export function ScrollList<Item>({ isLong, ref, ...props }: ScrollListProps<Item>) {
  if (isLong) return <RecyclingList ref={ref} {...props} />;
  return <PlainList ref={ref} {...props} />;
}

function PlainList<Item>({ ref, onScrollToIndexFailed, ...props }: ScrollListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  useImperativeHandle<ScrollListHandle | null, ScrollListHandle | null>(
    ref,
    () => list.current,
    [],
  );
  // Without a handler, a scroll to a row that is not measured yet throws.
  return (
    <FlatList
      ref={list}
      onScrollToIndexFailed={(info) => onScrollToIndexFailed?.(info)}
      {...props}
    />
  );
}

const KEEP_OFFSET = { disabled: true };

function RecyclingList<Item>({
  ref,
  renderItem,
  columnWrapperStyle,
  style,
  ...props
}: ScrollListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  useImperativeHandle<ScrollListHandle | null, ScrollListHandle | null>(
    ref,
    () => list.current,
    [],
  );
  const { numColumns = 1, keyExtractor } = props;

  const getCellStyle = (index: number) =>
    numColumns > 1 && [columnWrapperStyle, index % numColumns ? styles.endCell : styles.startCell];

  return (
    <FlashList
      {...props}
      ref={list}
      style={StyleSheet.flatten(style)}
      maintainVisibleContentPosition={KEEP_OFFSET}
      renderItem={({ item, index }) => (
        // Rows hold state of their own, which the key stops from passing to another item.
        <View key={keyExtractor?.(item, index)} style={getCellStyle(index)}>
          {renderItem({ item, index })}
        </View>
      )}
    />
  );
}

// FlashList has no view per row, so each cell takes its own side of the row's style.
const styles = StyleSheet.create({
  startCell: { flexDirection: 'row', justifyContent: 'flex-start', paddingEnd: 0, marginEnd: 0 },
  endCell: { flexDirection: 'row', justifyContent: 'flex-end', paddingStart: 0, marginStart: 0 },
});
