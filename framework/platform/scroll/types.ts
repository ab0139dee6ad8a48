/*
 * Describes what a scrolling list takes from its callers and gives back to them, with no code that
 * runs. Props extend those of a scroll view, a ref receives the handle for scrolling, and
 * viewability pairs receive tokens for the items in view.
 */
import type { ComponentType, ReactElement, Ref } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

/**
 * Taken from the `onScroll` prop, so it follows React Native's own type.
 */
export type ScrollEvent = Parameters<NonNullable<ScrollViewProps['onScroll']>>[0];

export interface ViewToken<Item> {
  item: Item;
  key: string;
  /**
   * May be missing, so check it before using it as a position.
   */
  index: number | null | undefined;
  isViewable: boolean;
}

export interface ViewabilityPair<Item> {
  viewabilityConfig: { itemVisiblePercentThreshold: number; minimumViewTime?: number };
  onViewableItemsChanged: (info: {
    viewableItems: ViewToken<Item>[];
    /**
     * Holds items that came into view and items that left; `isViewable` tells them apart.
     */
    changed: ViewToken<Item>[];
  }) => void;
}

export interface ScrollListHandle {
  /** The offset counts from the list's first item, in either writing direction. */
  scrollToOffset(params: { offset: number; animated?: boolean }): void;
  scrollToIndex(params: {
    index: number;
    animated?: boolean;
    viewOffset?: number;
    viewPosition?: number;
  }): void;
  scrollToEnd(params?: { animated?: boolean }): void;
}

/**
 * Children come from `data` and `renderItem`, and refreshing goes through `refreshing` and
 * `onRefresh`, hence the two omitted props.
 */
export interface ScrollListProps<Item> extends Omit<
  ScrollViewProps,
  'children' | 'refreshControl'
> {
  ref?: Ref<ScrollListHandle>;
  data: readonly Item[];
  renderItem: (info: { item: Item; index: number }) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  /** For feeds that fill their parent. Other lists can take the height of their rows. */
  isLong?: boolean;
  extraData?: unknown;
  numColumns?: number;
  columnWrapperStyle?: StyleProp<ViewStyle>;
  /**
   * A component, since it is drawn many times; the header, footer and empty view are finished
   * elements.
   */
  ItemSeparatorComponent?: ComponentType;
  ListHeaderComponent?: ReactElement;
  ListHeaderComponentStyle?: StyleProp<ViewStyle>;
  ListFooterComponent?: ReactElement;
  ListEmptyComponent?: ReactElement;
  initialNumToRender?: number;
  maxToRenderPerBatch?: number;
  onEndReached?: () => void;
  onEndReachedThreshold?: number;
  onScrollToIndexFailed?: (info: {
    index: number;
    averageItemLength: number;
    highestMeasuredFrameIndex: number;
  }) => void;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** Must keep its identity for the life of the list. */
  viewabilityConfigCallbackPairs?: ViewabilityPair<Item>[];
}
