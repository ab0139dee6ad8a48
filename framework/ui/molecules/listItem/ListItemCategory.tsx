/*
 * Shows a category's image and title in one of three layouts chosen by `categoryListItemType`. The
 * image props and the title renderer are prepared once and shared by the layouts. The card is a
 * `Pressable` of its own, while the block and the list row are drawn through `BaseListItem`. A
 * missing type gives the list row, since that is the final return.
 */
import type { ReactNode } from 'react';
import { Pressable, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';

import { Text } from '../../atoms/Text';
import { composeTestID } from '../../utils/composeTestID';
import { memoGeneric } from '../../utils/memoGeneric';
import { BaseListItem } from './BaseListItem';
import { readField } from './itemFields';
import type { BaseListItemProps } from './types';

/** The item carries `title` and `imageUrl`. */
export interface ListItemCategoryProps<Item> extends Pick<
  BaseListItemProps<Item>,
  | 'onPress'
  | 'testID'
  | 'withDivider'
  | 'renderRightElement'
  | 'rightIconName'
  | 'outlineType'
  | 'containerStyle'
  | 'titleStyle'
> {
  item: Item;
  categoryListItemType?: 'card' | 'block' | 'list';
  /**
   * Read by the list layout only; the card and the block show the image regardless.
   */
  withHiddenImage?: boolean;
  imageStyle?: StyleProp<ViewStyle>;
}

/**
 * The card takes just `item`, `testID` and `onPress` from `row`, so the divider, right element,
 * icon and outline props have no effect on it. The other two layouts pass `row` on whole.
 */
export const ListItemCategory = memoGeneric(function ListItemCategory<Item>({
  categoryListItemType,
  withHiddenImage,
  imageStyle,
  containerStyle,
  titleStyle,
  ...row
}: ListItemCategoryProps<Item>): ReactNode {
  const Image = useAtom('Image');
  const styles = useMoleculeStyles('listItemCategoryStylesCreator');
  const { item, testID } = row;
  const image = {
    source: { uri: readField(item, 'imageUrl') },
    resizeMode: 'cover',
    testID: composeTestID(testID, 'image'),
  } as const;
  // A missing title becomes an empty string before it is decoded. The caller's `titleStyle` comes
  // after the layout's style and so overrides it in all three layouts.
  const renderTitle = (style: StyleProp<TextStyle>) => (
    <Text testID={composeTestID(testID, 'title')} style={[style, titleStyle]}>
      {decodeHTMLEntities(readField(item, 'title') ?? '')}
    </Text>
  );

  if (categoryListItemType === 'card') {
    return (
      <Pressable
        testID={composeTestID(testID, 'card')}
        role="button"
        style={[styles.cardContainer, containerStyle]}
        onPress={() => row.onPress?.(item)}
      >
        <Image {...image} style={[styles.blockImage, imageStyle]} />
        {renderTitle(styles.titleBold)}
      </Pressable>
    );
  }

  if (categoryListItemType === 'block') {
    return (
      <BaseListItem
        {...row}
        withDisabledStyles
        containerStyle={[styles.blockHeight, containerStyle]}
      >
        <View style={styles.blockContent}>
          <Image {...image} flipRTL style={[styles.blockImage, imageStyle]} />
          <View style={styles.blockTitleContainer}>{renderTitle(styles.titleBold)}</View>
        </View>
      </BaseListItem>
    );
  }

  // Here `containerStyle` goes to the inner view, not to the row as in the block layout, so a
  // caller cannot replace the row's height of 72 through it.
  return (
    <BaseListItem {...row} containerStyle={styles.categoryListItemHeight}>
      <View style={[styles.container, containerStyle]}>
        {!withHiddenImage && <Image {...image} roundImageSize={48} style={imageStyle} />}
        {renderTitle(styles.title)}
      </View>
    </BaseListItem>
  );
});
