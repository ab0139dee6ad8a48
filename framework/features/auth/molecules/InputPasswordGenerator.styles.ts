/*
 * Builds the styles of the strength chip row and the password tips from the theme.
 * PasswordInputCapture asks for them by the function's name, so renaming it means changing that
 * string too.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function inputPasswordGeneratorStylesCreator(theme: Theme) {
  const { text } = theme.getColors();
  const { x1, x2, x3 } = theme.getSpacing();

  return StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: x3, rowGap: x1, marginTop: x2 },
    tip: { flexDirection: 'row', alignItems: 'center', gap: x1 },
    tipText: {
      ...theme.getFontPresets().footnoteRS,
      textTransform: 'capitalize',
      color: text.primary,
    },
    inactiveTips: { marginTop: x2, color: text.secondary },
  });
}
