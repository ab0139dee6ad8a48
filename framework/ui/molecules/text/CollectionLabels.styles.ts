/*
 * Builds the text styles of the collection labels from the theme; accent holds a colour alone, so
 * it recolours a label without changing its font.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function collectionLabelsStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    collectionLabel: { ...presets.footnoteRM, color: colors.text.collection },
    accent: { color: colors.text.accent },
  });
}
