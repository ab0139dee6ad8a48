/*
 * Builds the styles for the search page from the theme, with the strip behind the status bar
 * coloured apart from the page.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const productSearchStylesCreator = (theme: Theme) => {
  const { background } = theme.getColors();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option2 },
    topInset: { backgroundColor: background.option1 },
    sections: { flex: 1 },
    loadingView: { backgroundColor: background.option2 },
  });
};
