import { useRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { ScrollList } from '@framework/platform/scroll/ScrollList';
import type { ScrollListHandle, ScrollListProps } from '@framework/platform/scroll/types';

import { Text } from '../../atoms/Text';
import { useOnComponentReady } from '../../hooks/useOnComponentReady';
import { useQuietItems } from '../../hooks/useQuietItems';
import { composeTestID } from '../../utils/composeTestID';
import { indexKeyExtractor } from '../../utils/keyExtractors';

export interface CarouselProps<Item> {
  items: readonly Item[];
  renderItem: ScrollListProps<Item>['renderItem'];
  keyExtractor?: ScrollListProps<Item>['keyExtractor'];
  /** The carousel's position on its page, handed to `onComponentReady`. */
  index?: number;
  title?: string;
  isLoading?: boolean;
  /** Returns to the first slide whenever the items change. */
  shouldScrollToStart?: boolean;
  listProps?: Partial<Omit<ScrollListProps<Item>, 'ref'>>;
  containerStyle?: StyleProp<ViewStyle>;
  onComponentReady?: (index: number) => void;
  testID?: string;
}

const PLACEHOLDER = { count: 3, width: 140, height: 230 };

/** Slides follow the writing direction by themselves: callers never invert them. */
export function Carousel<Item>({
  items,
  renderItem,
  keyExtractor = indexKeyExtractor,
  index = 0,
  title,
  isLoading,
  shouldScrollToStart,
  listProps,
  containerStyle,
  onComponentReady,
  testID,
}: CarouselProps<Item>): ReactNode {
  const RectangleLoader = useAtom('RectangleLoader');
  const styles = useMoleculeStyles('carouselStylesCreator');
  const renderQuietly = useQuietItems(renderItem);
  const list = useRef<ScrollListHandle>(null);
  const { onLayout } = useOnComponentReady(() => onComponentReady?.(index));

  // A further page keeps the first item, and must not take the shopper back to it.
  const [first] = items;
  const listIdentity = first && keyExtractor !== indexKeyExtractor ? keyExtractor(first, 0) : items;
  useUpdateEffect(() => {
    if (shouldScrollToStart) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [listIdentity]);

  // The placeholder reports ready too, so that a page shows without waiting for slow products.
  if (isLoading) {
    return (
      <View
        key="loading"
        testID={composeTestID(testID, 'loader')}
        style={[containerStyle, styles.loader]}
        onLayout={onLayout}
      >
        {Array.from({ length: PLACEHOLDER.count }, (_, position) => (
          <RectangleLoader key={position} width={PLACEHOLDER.width} height={PLACEHOLDER.height} />
        ))}
      </View>
    );
  }

  return (
    <View key="loaded" testID={testID} style={containerStyle} onLayout={onLayout}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      <ScrollList
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        data={items}
        renderItem={renderQuietly}
        keyExtractor={keyExtractor}
        {...listProps}
      />
    </View>
  );
}
