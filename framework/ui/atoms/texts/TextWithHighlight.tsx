/*
 * Renders one text with some of its parts in a second style. The text is cut into pieces that
 * alternate between plain and highlighted, beginning with a plain one that may be empty. Ranges
 * from the caller win over a search for the wanted text.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';

import { Text } from '../Text';

export interface TextWithHighlightProps {
  text: string;
  textToHighlight?: string;
  /** The parts to highlight, in order, where the caller knows them. */
  highlightMatch?: readonly (readonly [start: number, end: number])[];
  textStyle?: StyleProp<TextStyle>;
  highlightStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  testID?: string;
}

/** The matches, whatever their case, are the pieces at odd positions. */
function splitAtMatches(text: string, wanted = ''): string[] {
  const pattern = wanted.trim().replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  // The capture group makes split keep the matches: "Salt" cut at "al" gives "S", "al", "t". A
  // blank search leaves the text whole.
  return pattern ? text.split(new RegExp(`(${pattern})`, 'i')) : [text];
}

/**
 * Cuts 2 and 5 turn "abcdefg" into "ab", "cde" and "fg"; the last piece has no end cut and so runs
 * to the end.
 */
const splitAt = (text: string, cuts: number[]) =>
  [0, ...cuts].map((start, index) => text.slice(start, cuts[index]));

export function TextWithHighlight({
  text,
  textToHighlight,
  highlightMatch,
  textStyle,
  highlightStyle,
  ...props
}: TextWithHighlightProps): ReactNode {
  const styles = useAtomStyles('textWithHighlightStylesCreator');
  const pieces = highlightMatch
    ? splitAt(text, highlightMatch.flat())
    : splitAtMatches(text, textToHighlight);

  return (
    <Text {...props} style={[styles.text, textStyle]}>
      {pieces.map((piece, index) =>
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
