/*
 * Styles for the read-only list. The section title overrides the colour of its font preset, so
 * `color` has to stay after the spread.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function shoppingCartDetailsStylesCreator(theme: Theme) {
  const { x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    sectionTitle: {
      ...theme.getFontPresets().h4,
      paddingHorizontal: x4,
      paddingTop: x5,
      color: theme.getColors().text.title.section,
    },
    dividerWrapper: { paddingHorizontal: x4 },
  });
}
