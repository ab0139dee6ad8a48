/*
 * Styles a title and a label side by side: the title takes at most half the row, and the label
 * fills the rest, with its words capitalised.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const textWithLabelStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    container: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    title: { ...presets.label, maxWidth: '50%', marginEnd: spacing.x1, color: colors.text.primary },
    label: { ...presets.label, flex: 1, color: colors.text.secondary, textTransform: 'capitalize' },
  });
};
