import { View, type ViewProps } from 'react-native';

export interface ConcealableProps extends ViewProps {
  isConcealed: boolean;
}

/** Keeps its layout while it is off screen, out of reach of screen readers and the keyboard. */
export function Concealable({ isConcealed, ...props }: ConcealableProps) {
  // Never collapsed, or its content would move to another native parent whenever it is concealed.
  return <View {...props} collapsable={false} aria-hidden={isConcealed} />;
}
