/*
 * Builds the theme-based styles for the ready-for-collection message: a padded, coloured
 * container, regular and bold text in one colour, and a link kept at the start edge rather than
 * stretched.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function readyForCollectionMessageStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: {
      padding: x5,
      paddingTop: x6,
      backgroundColor: colors.elements.notifications.informationStr,
    },
    text: { ...presets.bodyRS, color: colors.text.primary },
    bold: { ...presets.bodyBS, color: colors.text.primary },
    link: { alignItems: 'flex-start', marginTop: x2 },
  });
}
