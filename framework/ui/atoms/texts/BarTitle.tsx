import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useLongText } from '../../hooks/useLongText';
import { useTheme } from '../../theme/useTheme';
import { Text, type TextProps } from '../Text';

interface BarTitleProps extends Pick<TextProps, 'ref' | 'style' | 'testID'> {
  text?: string;
}

/** The title of a header or a sheet. If it is too long for one line, it gets smaller type and two lines. */
export function BarTitle({ ref, text, style, testID }: BarTitleProps): ReactNode {
  const { h3, h4 } = useTheme().fontPresets;
  const { isLong, noteWrapping } = useLongText(text, StyleSheet.flatten([h3, style])?.lineHeight);

  return (
    <Text
      ref={ref}
      testID={testID}
      role="heading"
      numberOfLines={isLong ? 2 : undefined}
      style={[h3, style, isLong && { fontSize: h4.fontSize, lineHeight: h4.lineHeight }]}
      onLayout={noteWrapping}
    >
      {text}
    </Text>
  );
}
