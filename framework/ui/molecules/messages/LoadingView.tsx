/*
 * Covers its parent with a centred spinner, adding no background of its own unless a flag asks for
 * one.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

export interface LoadingViewProps {
  semiTransparentBackground?: boolean;
  filledBackground?: boolean;
  loaderSize?: 'small' | 'normal' | 'big';
  style?: StyleProp<ViewStyle>;
}

export function LoadingView({
  semiTransparentBackground,
  filledBackground,
  loaderSize,
  style,
}: LoadingViewProps): ReactNode {
  const SpinnerLoader = useAtom('SpinnerLoader');
  const styles = useMoleculeStyles('loadingViewStylesCreator');

  // Later styles win: with both flags set, the filled background replaces the semi-transparent
  // one, and `style` can override either.
  return (
    <View
      style={[
        styles.container,
        semiTransparentBackground && styles.semiTransparentBackground,
        filledBackground && styles.filledBackground,
        style,
      ]}
    >
      <SpinnerLoader type={loaderSize} testID="loadingViewLoader" />
    </View>
  );
}
