/*
 * Makes the points article fill the screen on the theme's `option1` background.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function pointsDetailsTemplateStylesCreator(theme: Theme) {
  const colors = theme.getColors();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option1 },
  });
}
