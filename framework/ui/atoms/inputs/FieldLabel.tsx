/*
 * Renders a field's label, with an optional star nested in the same text so that it follows the
 * last word.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '../Text';

export interface FieldLabelProps {
  label?: string;
  withStar?: boolean;
  style: StyleProp<TextStyle>;
  starStyle: StyleProp<TextStyle>;
  testID: string;
}

export function FieldLabel({
  label,
  withStar,
  style,
  starStyle,
  testID,
}: FieldLabelProps): ReactNode {
  // Without a label there is no star either, even if `withStar` is set.
  if (!label) return null;

  return (
    <Text testID={testID} style={style}>
      {label}
      {withStar && <Text style={starStyle}> *</Text>}
    </Text>
  );
}
