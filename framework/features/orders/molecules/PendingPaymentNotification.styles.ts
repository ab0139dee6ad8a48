/*
 * Builds the regular and bold text styles of the pending payment notice from the theme, both in
 * the notification colour.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function pendingPaymentNotificationStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    text: { ...presets.bodyRS, color: colors.text.notification },
    bold: { ...presets.bodyBS, color: colors.text.notification },
  });
}
