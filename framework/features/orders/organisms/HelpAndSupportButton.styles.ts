/*
 * Builds the help row's style sheet, taking its vertical margin from the theme's spacing.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function helpAndSupportButtonStylesCreator(theme: Theme) {
  const { x3 } = theme.getSpacing();

  return StyleSheet.create({
    container: { marginVertical: x3 },
  });
}
