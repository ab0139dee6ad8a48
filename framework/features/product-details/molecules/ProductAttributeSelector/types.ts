/*
 * Declares the props that the selector's parts share: the selector takes the whole list and an
 * active index, while a single option gets one item and its own flags.
 */
import type { ReactNode } from 'react';
import type { LayoutChangeEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';

export type SelectorOption = ProductAttributeItem & { isSquare?: boolean };

export interface ProductAttributeSelectorProps {
  items: SelectorOption[];
  onItemPress: (index: number) => void;
  /**
   * A single number, 0 included, makes the left title name that choice; an array does not.
   */
  activeItemIndex?: number | number[] | null;
  /** Shown while no single option is active. */
  errorTitle?: string;
  /**
   * Takes precedence over the link props below.
   */
  titleRight?: ReactNode;
  linkText?: string;
  linkOnPress?: () => void;
  linkDisabled?: boolean;
  linkTestID?: string;
  /** Without one the options form a single scrolling row. */
  columnCount?: number;
  minItemWidth?: number | 'auto';
  columnItemDelimiterWidth?: number;
  hideLessThenTwoItems?: boolean;
  withoutTitle?: boolean;
  withoutCapitalize?: boolean;
  customAttributeName?: string;
  isItemsRounded?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export interface OptionProps {
  item: SelectorOption;
  isActive?: boolean;
  isRounded?: boolean;
  /**
   * Without a handler a picture or colour tile is disabled.
   */
  onPress?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}
