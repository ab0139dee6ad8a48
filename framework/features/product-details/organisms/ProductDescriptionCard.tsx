/*
 * Shows a product's collection labels above its description in one bordered box, with the label
 * component and the styles looked up in the registry by name.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';

export interface ProductDescriptionCardProps {
  description: string;
  collectionLabels: readonly string[];
  wrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ProductDescriptionCard({
  description,
  collectionLabels,
  wrapperStyle,
  testID = 'productDescriptionCard',
}: ProductDescriptionCardProps): ReactNode {
  const CollectionLabels = useMolecule('CollectionLabels');
  const styles = useOrganismStyles('productDescriptionCardStylesCreator');
  // This return has to follow the hooks, because React needs the same hooks to run on each render.
  // One filled input keeps the card: an empty description with one label still renders.
  if (!description && !collectionLabels.length) return null;

  return (
    <View testID={testID} style={[styles.card, wrapperStyle]}>
      <CollectionLabels collectionLabels={collectionLabels} withSeparator />
      <Text style={styles.description}>{description}</Text>
    </View>
  );
}
