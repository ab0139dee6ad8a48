/*
 * Shows a title and a label in one row. The label is held to a single line while the title may
 * wrap, and the caller's style comes last, so it overrides the label's own.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';

import { Text } from '../Text';

export interface TextWithLabelProps {
  title?: string;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
}

export function TextWithLabel({ title, label, labelStyle }: TextWithLabelProps): ReactNode {
  const styles = useAtomStyles('textWithLabelStylesCreator');

  return (
    <View style={styles.container}>
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={1} style={[styles.label, labelStyle]}>
        {label}
      </Text>
    </View>
  );
}
