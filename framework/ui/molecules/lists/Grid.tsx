/*
 * Draws a two-column list on top of ScrollList, with a themed gap between its rows. The caller's
 * list props pass through, and its styles are laid over the grid's own.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { ScrollList } from '@framework/platform/scroll/ScrollList';
import type { ScrollListProps } from '@framework/platform/scroll/types';

import { useQuietItems } from '../../hooks/useQuietItems';

export type GridProps<Item> = Omit<ScrollListProps<Item>, 'numColumns' | 'horizontal'>;

/**
 * Declared outside Grid so that its identity stays the same; a component created on each render
 * would mount every gap anew.
 */
function RowGap(): ReactNode {
  return <View style={useMoleculeStyles('gridStylesCreator').separator} />;
}

/** Two columns. The cells bring their own width. */
export function Grid<Item>({
  style,
  contentContainerStyle,
  columnWrapperStyle,
  ListHeaderComponentStyle,
  renderItem,
  ...listProps
}: GridProps<Item>): ReactNode {
  const styles = useMoleculeStyles('gridStylesCreator');

  // Order matters: a caller can replace what stands before `listProps`, such as the row gap, but
  // not the two columns after it.
  return (
    <ScrollList
      isLong
      ItemSeparatorComponent={RowGap}
      {...listProps}
      renderItem={useQuietItems(renderItem)}
      numColumns={2}
      style={[styles.container, style]}
      contentContainerStyle={[styles.contentContainer, contentContainerStyle]}
      columnWrapperStyle={[styles.columnWrapper, columnWrapperStyle]}
      ListHeaderComponentStyle={[styles.header, ListHeaderComponentStyle]}
    />
  );
}
