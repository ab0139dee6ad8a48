/*
 * Builds the styles of the contact form: an even gap between its parts and a secondary colour for
 * the description.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function paymentContactFormStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { gap: x5 },
    description: { ...presets.bodyRS, color: colors.text.secondary },
  });
}
