/*
 * Draws a thin line across or down its parent, optionally split by a text in the middle. The line
 * is built first, then placed alone or on both sides of the text, and last wrapped if it should
 * ignore the parent's padding.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';

import { useTheme } from '../../theme/useTheme';
import { Text } from '../Text';

export interface DividerProps {
  variant?: 'horizontal' | 'vertical';
  color?: 'option1' | 'option2' | 'selectedOpt1' | 'selectedOpt2';
  text?: string;
  viewStyle?: StyleProp<ViewStyle>;
  /** Lets the line run through its parent's padding. */
  ignoreInsets?: boolean;
}

export function Divider({
  variant = 'horizontal',
  color = 'option1',
  text,
  viewStyle,
  ignoreInsets,
}: DividerProps): ReactNode {
  const styles = useAtomStyles('dividerStylesCreator');
  const backgroundColor = useTheme().colors.elements.divider[color];

  // The same element is used twice around a text, so viewStyle affects both halves. There
  // withTextDivider replaces the full width with an equal share of what the text leaves.
  const line = (
    <View
      style={[
        { backgroundColor },
        styles[variant],
        Boolean(text) && styles.withTextDivider,
        viewStyle,
      ]}
    />
  );
  const divider = text ? (
    <View style={styles.withTextContainer}>
      {line}
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      {line}
    </View>
  ) : (
    line
  );
  if (!ignoreInsets) return divider;

  return (
    <View
      style={
        variant === 'horizontal'
          ? styles.ignoreInsetsHorizontalContainer
          : styles.ignoreInsetsVerticalContainer
      }
    >
      {divider}
    </View>
  );
}
