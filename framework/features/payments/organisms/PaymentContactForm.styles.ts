import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function paymentContactFormStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { gap: x5 },
    description: { ...presets.bodyRS, color: colors.text.secondary },
    label: { ...presets.label, marginBottom: x2 },
    mobileRow: { flexDirection: 'row', gap: x2 },
    callingCode: { flex: 0.25, minWidth: 72 },
    mobile: { flex: 0.8 },
    digits: { writingDirection: 'ltr' },
  });
}
