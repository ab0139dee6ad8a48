/*
 * Renders a heading in one of four levels inside a row container. The level is used directly as a
 * style key, so each variant needs an entry of that name in the stylesheet.
 */
import { memo, type PropsWithChildren, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';

import { composeTestID } from '../../utils/composeTestID';
import { Text } from '../Text';

export interface TextHeadingProps extends PropsWithChildren {
  /**
   * Used when there are no children; they take precedence if both are given.
   */
  text?: string;
  variant: 'h1' | 'h2' | 'h3' | 'h4';
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const TextHeading = memo(function TextHeading({
  text,
  children,
  variant,
  textStyle,
  containerStyle,
  testID,
}: TextHeadingProps): ReactNode {
  const styles = useAtomStyles('textHeadingStylesCreator');

  return (
    <View testID={testID} style={[styles.container, containerStyle]}>
      <Text
        testID={composeTestID(testID, 'text')}
        role="heading"
        style={[styles.text, styles[variant], textStyle]}
      >
        {children ?? text}
      </Text>
    </View>
  );
});
