/*
 * Shows a labelled switch for making an address the default one. It is controlled: the switch
 * displays the value it is given, and a change takes effect only when the parent passes the new
 * value back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { useTheme } from '@framework/ui/theme/useTheme';

interface DefaultAddressSwitchProps {
  value: boolean;
  onChange: (value: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

export function DefaultAddressSwitch({
  value,
  onChange,
  style,
}: DefaultAddressSwitchProps): ReactNode {
  const Switch = useAtom('Switch');
  const { fontPresets } = useTheme();
  // Used twice, as the visible text and as the switch's accessibility label, because a screen
  // reader does not link the two elements by itself.
  const label = useLocale().t('mapView.setAsDefaultAddress');

  return (
    <View style={[styles.row, style]}>
      <Text style={[fontPresets.label, styles.label]}>{label}</Text>
      <Switch testID="switch" accessibilityLabel={label} value={value} onValueChanged={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
});
