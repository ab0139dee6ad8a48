/*
 * Splits a colour string at the separator and lays the parts side by side as stripes of equal
 * width in one clipped swatch.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';

import { MULTI_COLOR_SEPARATOR } from '../utils/colors';

export interface MultiColorProps {
  /** Several colours separated by "|". */
  color: string;
  size?: 'S' | 'M' | 'L';
  additionalStyles?: StyleProp<ViewStyle>;
  testID?: string;
}

export function MultiColor({
  color,
  size = 'S',
  additionalStyles,
  testID,
}: MultiColorProps): ReactNode {
  const styles = useAtomStyles('multiColorStylesCreator');

  // For "red | blue" the split gives "red " and " blue", and trimming makes both usable as
  // colours. A string without a separator fills the swatch with a single stripe. additionalStyles
  // comes last, so it wins over the size.
  return (
    <View testID={testID} style={[styles.swatch, styles[`swatch${size}`], additionalStyles]}>
      {color.split(MULTI_COLOR_SEPARATOR).map((stripe, index) => (
        <View key={index} style={[styles.stripe, { backgroundColor: stripe.trim() }]} />
      ))}
    </View>
  );
}
