/*
 * Draws one category through the registered ListItem, as a row with a navigation icon or as an
 * image tile. The item, its press handler and the test ID pass through untouched in the rest
 * object.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';

/** A shop category, or a tile of a content block. */
export interface CategoryMenuItem {
  title?: string;
  imageUrl?: string;
}

export interface CategoryMenuNestedProps<Item> {
  item: Item;
  onPress: (item: Item) => void;
  variation?: 'default' | 'image';
  categoryListItemType?: 'card' | 'block' | 'list';
  categoryTitleTintColor?: string;
  customFontPreset?: TextStyle;
  /** Of the "image" variation. */
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function CategoryMenuNested<Item extends CategoryMenuItem>({
  variation = 'default',
  categoryListItemType = 'block',
  categoryTitleTintColor: color,
  customFontPreset,
  containerStyle,
  titleStyle,
  ...row
}: CategoryMenuNestedProps<Item>): ReactNode {
  const ListItem = useMolecule('ListItem');
  const styles = useOrganismStyles('categoryMenuNestedStylesCreator');
  // Only the image variation hands on categoryListItemType and containerStyle; the default one
  // drops them. The caller's container style comes last, so it can override the tile's margin.
  const look =
    variation === 'image'
      ? { categoryListItemType, containerStyle: [styles.imageContainer, containerStyle] }
      : { withNavigationIcon: true, withDivider: true };

  // In titleStyle, later entries win: a colour in the font preset or the caller's style replaces
  // the tint.
  return (
    <ListItem
      {...row}
      {...look}
      type="category"
      titleStyle={[!!color && { color }, customFontPreset, titleStyle]}
    />
  );
}
