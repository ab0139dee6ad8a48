/*
 * Builds the text and spacing styles of the checkout's loyalty row. Its plain wording and its
 * highlighted points share one colour and differ only in font preset.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function secureCheckoutPdrLoyaltySectionStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    title: { ...presets.bodyRS, color: colors.text.primary },
    explanation: { marginStart: theme.getSpacing().x3 },
    points: { ...presets.bodyBS, color: colors.text.primary },
    tooltip: { ...presets.bodyRXS, color: colors.text.tooltip },
  });
}
