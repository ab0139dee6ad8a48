/*
 * Builds the product list's styles from the theme's colours and spacing; filterBarAmongBlocks
 * takes away only the lower half of filterBar's vertical padding, because the more specific
 * paddingBottom wins over paddingVertical.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productListTemplateStylesCreator(theme: Theme) {
  const { background } = theme.getColors();
  const { x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option2 },
    filterBar: { paddingStart: x5, paddingVertical: x4 },
    filterBarAmongBlocks: { paddingBottom: 0 },
    warning: { paddingBottom: x4 },
    grid: { backgroundColor: background.option2 },
    counter: { alignItems: 'center', paddingBottom: x4 },
    counterApart: { paddingTop: x4 },
    shrinkingCard: { flexShrink: 1 },
  });
}
