/*
 * Builds the styles of the tabbed recommendation block from the theme's spacing and background
 * colour, with side padding kept separate from the container.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function tabbedRecommendationStylesCreator(theme: Theme) {
  const { x3, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: { paddingBottom: x6, backgroundColor: theme.getColors().background.option1 },
    indented: { paddingHorizontal: x3 },
  });
}
