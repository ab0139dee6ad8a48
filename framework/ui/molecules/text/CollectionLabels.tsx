/*
 * Shows a product's collection labels as one run of text, with the first label in a Text of its
 * own so that it can take the accent colour. The others are joined on as plain strings, so
 * numberOfLines cuts the whole run and not a single label.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';

import { Text } from '../../atoms/Text';

export interface CollectionLabelsProps {
  collectionLabels?: readonly string[];
  numberOfLines?: number;
  withSeparator?: boolean;
  /** Sets the first label, the product's own collection, apart in the accent colour. */
  showCollectionLabelSpecificColor?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  collectionLabelStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function CollectionLabels({
  collectionLabels,
  numberOfLines,
  withSeparator,
  showCollectionLabelSpecificColor,
  containerStyle,
  collectionLabelStyle,
  testID = 'collectionLabels',
}: CollectionLabelsProps): ReactNode {
  const styles = useMoleculeStyles('collectionLabelsStylesCreator');
  // Blank labels are dropped and repeats merged after decoding, in order of first appearance: 'A',
  // '', 'B', 'A' gives first 'A' and others with just 'B'. A missing list gives an empty set, so
  // first is undefined.
  const [first, ...others] = new Set(collectionLabels?.filter(Boolean).map(decodeHTMLEntities));
  const separator = withSeparator ? '  |  ' : '   ';
  const labelStyle = [styles.collectionLabel, collectionLabelStyle];

  // Without a first label not even the container is drawn, so containerStyle can't leave an empty
  // gap.
  if (!first) return null;
  return (
    <View testID={testID} style={containerStyle}>
      <Text numberOfLines={numberOfLines} style={labelStyle}>
        <Text style={[labelStyle, showCollectionLabelSpecificColor && styles.accent]}>{first}</Text>
        {others.map((label) => separator + label)}
      </Text>
    </View>
  );
}
