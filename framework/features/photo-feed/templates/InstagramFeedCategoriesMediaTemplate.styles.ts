/*
 * Styles for the page of category photos, with tiles sized to stand two in a row.
 */
import { Dimensions, StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const instagramFeedCategoriesMediaStylesCreator = (theme: Theme) => {
  const { x3, x4, x5 } = theme.getSpacing();

  // A tile gets half of what one x4 and two x5 leave of the window. With a window of 390, x4 of 16
  // and x5 of 20, that is (390 - 16 - 40) / 2 = 167.
  return StyleSheet.create({
    page: { flex: 1 },
    chips: { paddingVertical: x3 },
    chipsRow: { paddingHorizontal: x5 },
    grid: { paddingTop: x4 },
    counter: { alignItems: 'center', paddingVertical: x5 },
    tile: { width: (Dimensions.get('window').width - x4 - 2 * x5) / 2, height: 212 },
  });
};
