/*
 * Draws what stands before a dropdown's value; the first match wins, in the order custom content,
 * image, multicolor swatch, plain swatch, nothing.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useAtomStyles } from '@framework/core/registry';

import { checkIfMultiColor } from '../../utils/colors';
import { composeTestID } from '../../utils/composeTestID';

export interface DropdownLeftElementProps {
  /** Takes the place of any swatch. */
  renderLeftLabel?: ReactNode;
  imageUrl?: string;
  color?: string;
  /** A swatch with slightly rounded corners instead of a circle. */
  isOctagon?: boolean;
  testID?: string;
}

export function DropdownLeftElement({
  renderLeftLabel,
  imageUrl,
  color,
  isOctagon,
  testID,
}: DropdownLeftElementProps): ReactNode {
  // The hooks stay above the early returns, since React needs them called in the same order on
  // each render.
  const Image = useAtom('Image');
  const MultiColor = useAtom('MultiColor');
  const styles = useAtomStyles('dropdownStylesCreator');
  // Shared by all three kinds of swatch, so image, multicolor and plain color get the same size
  // and corners.
  const swatch = [styles.ellipse, isOctagon && styles.octagon];

  if (renderLeftLabel) return renderLeftLabel;
  if (imageUrl)
    return (
      <Image testID={composeTestID(testID, 'image')} source={{ uri: imageUrl }} style={swatch} />
    );
  if (!color) return null;
  if (checkIfMultiColor(color)) return <MultiColor color={color} additionalStyles={swatch} />;
  return (
    <View testID={composeTestID(testID, 'color')} style={[swatch, { backgroundColor: color }]} />
  );
}
