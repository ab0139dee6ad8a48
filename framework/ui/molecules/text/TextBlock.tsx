/*
 * Draws an optional heading and, below it, a limited number of titled paragraphs on a background
 * of the caller's choice.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import { useOnComponentReady } from '../../hooks/useOnComponentReady';
import { composeTestID } from '../../utils/composeTestID';

export interface TextBlockProps {
  headingTitle?: string;
  /**
   * Counts from the start of `items`: 2 of 5 shows the first two, and a number above the length
   * shows the whole list. The default of 0 shows none, so passing items alone is not enough.
   */
  numberOfBlocks?: number;
  items?: readonly { title?: string; text?: string }[];
  backgroundColor?: string;
  onComponentReady?: () => void;
  testID?: string;
}

export function TextBlock({
  headingTitle,
  numberOfBlocks = 0,
  items,
  backgroundColor,
  onComponentReady,
  testID,
}: TextBlockProps): ReactNode {
  const TextHeading = useAtom('TextHeading');
  const styles = useMoleculeStyles('textBlockStylesCreator');
  // The handler goes on the outer View, which is drawn even without a heading or items, so an
  // empty block is laid out and reported to the hook too.
  const { onLayout } = useOnComponentReady(onComponentReady);

  return (
    <View testID={testID} style={[styles.container, { backgroundColor }]} onLayout={onLayout}>
      {!!headingTitle && (
        <TextHeading
          variant="h4"
          text={headingTitle}
          textStyle={styles.heading}
          testID={composeTestID(testID, 'textHeading')}
        />
      )}
      {items?.slice(0, numberOfBlocks).map(({ title, text }, index) => (
        <View key={index} testID={composeTestID(testID, 'block')} style={styles.block}>
          {!!title && <Text style={styles.title}>{title}</Text>}
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </View>
  );
}
