/*
 * Builds the contact form's styles from the theme. Gaps between fields come from the container, so
 * a field needs no margin of its own; the hint under the mobile number sets one.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function contactFormStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { gap: x5, padding: x5 },
    title: presets.h4,
    note: { ...presets.bodyRS, color: colors.text.secondary },
    hint: { ...presets.label, marginTop: x2, color: colors.text.secondary },
    consent: { height: 'auto', gap: x4, paddingHorizontal: 0 },
  });
}
