import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';

import { Text } from '../Text';

export interface TextWithHighlightProps {
  text: string;
  textToHighlight?: string;
  textStyle?: StyleProp<TextStyle>;
  highlightStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  testID?: string;
}

/** The matches, whatever their case, are the pieces at odd positions. */
function splitAtMatches(text: string, wanted = ''): string[] {
  const pattern = wanted.trim().replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return pattern ? text.split(new RegExp(`(${pattern})`, 'i')) : [text];
}

export function TextWithHighlight({
  text,
  textToHighlight,
  textStyle,
  highlightStyle,
  ...props
}: TextWithHighlightProps): ReactNode {
  const styles = useAtomStyles('textWithHighlightStylesCreator');

  return (
    <Text {...props} style={[styles.text, textStyle]}>
      {splitAtMatches(text, textToHighlight).map((piece, index) =>
        index % 2 === 0 ? (
          piece
        ) : (
          <Text key={index} style={[styles.highlight, highlightStyle]}>
            {piece}
          </Text>
        ),
      )}
    </Text>
  );
}
