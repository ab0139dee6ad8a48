/*
 * Builds a regular text preset and a highlight that changes only the font's family and weight.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const textWithHighlightStylesCreator = (theme: Theme) => {
  const { bodyRS, bodyBS } = theme.getFontPresets();

  return StyleSheet.create({
    text: { ...bodyRS },
    highlight: { fontFamily: bodyBS.fontFamily, fontWeight: bodyBS.fontWeight },
  });
};
