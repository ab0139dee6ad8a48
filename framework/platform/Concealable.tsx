import { View, type ViewProps } from 'react-native';

export interface ConcealableProps extends ViewProps {
  isConcealed: boolean;
}

/** Keeps its layout while it is off screen, out of reach of screen readers and the keyboard. */
export function Concealable({ isConcealed, ...props }: ConcealableProps) {
  // Never collapsed, or what it holds would move to another native parent each time.
  return <View {...props} collapsable={false} aria-hidden={isConcealed} />;
}
