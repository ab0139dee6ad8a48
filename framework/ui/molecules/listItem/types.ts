import type { ReactNode } from 'react';
import type { AccessibilityState, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { IconName } from '../../theme/iconNames';

export interface ListItemTextProps {
  /** The title stands for a press of the whole row. */
  isLink?: boolean;
  title?: ReactNode;
  titleVariant?: 'regular' | 'bold';
  titleLabel?: string;
  subtitle?: ReactNode;
  numberOfTitleLines?: number;
  numberOfSubTitleLines?: number;
  titleStyle?: StyleProp<TextStyle>;
  titleLabelStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  /** Lays the row out against the app's direction, for a language that reads the other way. */
  applyRTL?: boolean;
  withDisabledStyles?: boolean;
  listItemTextBottomElement?: ReactNode;
  content?: ReactNode;
  testID?: string;
}

export interface BaseListItemProps<Item> extends Omit<ListItemTextProps, 'content'> {
  item?: Item;
  onPress?: (item: Item) => void;
  disabled?: boolean;
  accessibilityState?: AccessibilityState;
  /** The row holds other controls beside its own press. */
  hasControls?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  leftElementStyle?: StyleProp<ViewStyle>;
  contentAlign?: ViewStyle['alignItems'];
  renderLeftElement?: ReactNode;
  renderRightElement?: ReactNode;
  renderIcon?: ReactNode | ((item: Item) => ReactNode);
  rightIconName?: IconName;
  onRightIconPress?: (item: Item) => void;
  withTopDivider?: boolean;
  withDivider?: boolean;
  outlineType?: 'regular' | 'bold';
  bottomElement?: ReactNode;
  addBottomElementPadding?: boolean;
  children?: ReactNode;
}

/** A row that is given a handler for an item is given that item too. */
export const withItem = <Item, Result>(
  handler: ((item: Item) => Result) | undefined,
  item: Item | undefined,
) => handler && (() => handler(item as Item));

/** What a screen reader calls the control inside a row. */
export const getTitleText = ({ title }: Pick<ListItemTextProps, 'title'>) =>
  typeof title === 'string' ? title : undefined;
