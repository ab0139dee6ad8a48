/*
 * Builds the search screen's colours from the theme: one for the page, one for the band at its top
 * and one for the input.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function alphabeticalSearchStylesCreator(theme: Theme) {
  const colors = theme.getColors();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option2 },
    topBand: { backgroundColor: colors.background.option1 },
    searchInput: { backgroundColor: colors.elements.searchBar.backgroundFocused },
  });
}
