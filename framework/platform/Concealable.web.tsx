import { View } from 'react-native';

import type { ConcealableProps } from './Concealable';

const hidden: object = { visibility: 'hidden' };

export function Concealable({ isConcealed, style, ...props }: ConcealableProps) {
  return <View {...props} style={[style, isConcealed && hidden]} />;
}
