import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function contactFormStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { gap: x5, padding: x5 },
    title: presets.h4,
    note: { ...presets.bodyRS, color: colors.text.secondary },
    hint: { ...presets.label, marginTop: x2, color: colors.text.secondary },
    mobileRow: { flexDirection: 'row', gap: x3 },
    callingCode: { width: 104 },
    callingCodeText: { writingDirection: 'ltr', color: colors.text.secondary },
    number: { flex: 1 },
    consent: { height: 'auto', gap: x4, paddingHorizontal: 0 },
  });
}
