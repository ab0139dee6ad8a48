/*
 * Builds the styles shared by the method list and by the inputs that open under a method, so a
 * change here can affect both.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function paymentOptionsStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x6 } = theme.getSpacing();

  return StyleSheet.create({
    list: { flex: 1 },
    content: { paddingBottom: x6 },
    methodIcon: { marginStart: x2 },
    cardIcon: { marginHorizontal: x2 },
    footnote: { ...presets.footnoteRM, color: colors.text.secondary },
    link: { textDecorationLine: 'underline' },
  });
}
