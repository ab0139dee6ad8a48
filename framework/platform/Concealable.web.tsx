import { View } from 'react-native';

import type { ConcealableProps } from './Concealable';

// Unlike `visibility`, this is not inherited: hiding a tab restyles one element, not all that it holds.
const hidden: object = { contentVisibility: 'hidden' };
const keepsSize: object = { containIntrinsicSize: 'auto none' };

export function Concealable({ isConcealed, style, ...props }: ConcealableProps) {
  return <View {...props} style={[style, keepsSize, isConcealed && hidden]} />;
}
