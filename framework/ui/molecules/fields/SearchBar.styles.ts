/*
 * Styles the search bar as a flat strip with a line along the bottom, and sizes its icon and clear
 * button from `x6`.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function searchBarStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x6 } = theme.getSpacing();

  // The bottom width is the more specific property and wins over the zero. The height includes
  // that line, which leaves 48 for the content.
  return StyleSheet.create({
    inputWrapper: {
      height: 49,
      borderWidth: 0,
      borderBottomWidth: 1,
      borderColor: colors.elements.searchBar.border,
      backgroundColor: colors.elements.searchBar.backgroundDefault,
    },
    leftIconContainer: { width: x6, height: x6, alignItems: 'center', justifyContent: 'center' },
    clearButton: { width: 3 * x6, height: x6, alignItems: 'flex-end', justifyContent: 'center' },
    clearButtonTitle: { ...presets.footnoteRM, color: colors.text.searchBar.primary },
  });
}
