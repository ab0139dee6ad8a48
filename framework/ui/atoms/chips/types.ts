/*
 * Prop types for chips, each extending the one before: a titled chip, then style overrides, then
 * selection, pressing and a line limit.
 */
import type { LayoutChangeEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface ChipProps {
  title?: string;
  size?: 'S' | 'M';
  onLayout?: (event: LayoutChangeEvent) => void;
  testID?: string;
}

export interface StyledChipProps extends ChipProps {
  wrapperStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export interface PressableChipProps extends StyledChipProps {
  isSelected?: boolean;
  onPress?: () => void;
  numberOfLines?: number;
}
