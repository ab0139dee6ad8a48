/*
 * Gives a suggestion's title and its highlighted part different font presets in one colour; the
 * title takes the row's free width.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function autoCompleteItemStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    title: { ...presets.bodyRS, flex: 1, color: colors.text.primary },
    textHighlight: { ...presets.bodyBS, color: colors.text.primary },
  });
}
