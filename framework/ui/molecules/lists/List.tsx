/*
 * Renders a list from `items` and a `renderRow` callback, and draws the dividers itself instead of
 * using the list's separator. Each row brings the divider above it, and the footer adds the
 * closing one. Vertical lists get lines by default, horizontal ones none.
 */
import {
  Fragment,
  useCallback,
  type ComponentType,
  type ReactElement,
  type ReactNode,
} from 'react';
import { View } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { ScrollList } from '@framework/platform/scroll/ScrollList';
import type { ScrollListProps } from '@framework/platform/scroll/types';

import { useQuietItems } from '../../hooks/useQuietItems';
import { indexKeyExtractor } from '../../utils/keyExtractors';

export interface ListProps<Item> extends Omit<
  ScrollListProps<Item>,
  'data' | 'renderItem' | 'ItemSeparatorComponent' | 'ListHeaderComponent' | 'ListEmptyComponent'
> {
  items: readonly Item[];
  renderRow: (item: Item, index: number) => ReactNode;
  /** Stands between rows and at the ends that ask for it; a thin line by default. */
  DividerComponent?: ComponentType;
  showTopDivider?: boolean;
  showBottomDivider?: boolean;
  headerComponent?: ReactNode;
  bottomComponent?: ReactNode;
  listEmptyComponent?: ReactElement;
}

function RowBorder(): ReactNode {
  return <View style={useMoleculeStyles('listStylesCreator').rowContainer} />;
}

/**
 * The horizontal default, `Fragment`, draws nothing, so turning a divider on there has an effect
 * only together with a `DividerComponent`.
 */
export function List<Item>({
  items,
  renderRow,
  horizontal,
  DividerComponent = horizontal ? Fragment : RowBorder,
  showTopDivider = !horizontal,
  showBottomDivider = !horizontal,
  headerComponent,
  bottomComponent,
  listEmptyComponent,
  ListFooterComponent,
  keyExtractor = indexKeyExtractor,
  contentContainerStyle,
  ...listProps
}: ListProps<Item>): ReactNode {
  const styles = useMoleculeStyles('listStylesCreator');

  const renderItem = useCallback(
    ({ item, index }: { item: Item; index: number }) => {
      const row = renderRow(item, index);
      // An empty row takes its divider with it. With the vertical defaults and three items whose
      // middle row is null, lines stand above the first and third rows and below the third.
      if (!row) return null;
      return (
        <>
          {(index > 0 || showTopDivider) && <DividerComponent />}
          {row}
        </>
      );
    },
    [renderRow, showTopDivider, DividerComponent],
  );

  // The closing divider needs at least one item, so an empty list shows no line, while
  // `bottomComponent` and the caller's footer still appear. The count is of items, not of rows
  // that drew something.
  return (
    <ScrollList
      showsHorizontalScrollIndicator={false}
      {...listProps}
      data={items}
      horizontal={horizontal}
      renderItem={useQuietItems(renderItem)}
      keyExtractor={keyExtractor}
      contentContainerStyle={[styles.contentContainer, contentContainerStyle]}
      ListHeaderComponent={headerComponent ? <>{headerComponent}</> : undefined}
      ListEmptyComponent={listEmptyComponent}
      ListFooterComponent={
        <>
          {showBottomDivider && items.length > 0 && <DividerComponent />}
          {bottomComponent}
          {ListFooterComponent}
        </>
      }
    />
  );
}
