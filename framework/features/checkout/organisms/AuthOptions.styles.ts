/*
 * Builds the styles for the log-in choice from the theme's colours, fonts and spacing. The sign-in
 * panel and its rows of benefits share one sheet with the radio rows around them.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function authOptionsStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x4, x5, x6 } = theme.getSpacing();

  // Benefit rows drop their own side padding and background, as the sign-in panel around them
  // supplies both.
  return StyleSheet.create({
    row: { height: 'auto', paddingVertical: x5 },
    subtitle: { ...presets.bodyRS, marginTop: x1, color: colors.text.secondary },
    signIn: {
      paddingHorizontal: x5,
      paddingBottom: x6,
      backgroundColor: colors.background.option1,
    },
    benefit: {
      height: 'auto',
      paddingHorizontal: 0,
      paddingVertical: x2,
      backgroundColor: 'transparent',
    },
    bold: presets.bodyBS,
    buttons: { marginTop: x4 },
  });
}
