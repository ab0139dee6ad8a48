import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export type BottomOffsetViewProps = ViewProps;

/** The device's bottom inset, where there is one, takes the place of the caller's bottom padding. */
export function BottomOffsetView({ style, ...props }: BottomOffsetViewProps): ReactNode {
  const { bottom } = useSafeAreaInsets();
  return <View {...props} style={[style, bottom > 0 && { paddingBottom: bottom }]} />;
}
