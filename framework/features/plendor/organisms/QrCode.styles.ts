/*
 * Styles a centred column with a title, a readable value, a code and a description, where the
 * larger step `x11` sets the code apart from the texts around it.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function QRCodeTemplateStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x5, x11 } = theme.getSpacing();

  return StyleSheet.create({
    container: { width: '100%', alignItems: 'center', paddingHorizontal: x5 },
    title: { ...presets.h3, textAlign: 'center' },
    value: { ...presets.bodyRS, marginTop: x1, color: colors.text.secondary, textAlign: 'center' },
    code: { marginTop: x11 },
    description: { ...presets.bodyRS, marginTop: x11, textAlign: 'center' },
  });
}
