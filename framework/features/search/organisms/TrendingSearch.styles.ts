/*
 * Styles a horizontal strip of chips.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const trendingSearchStylesCreator = (theme: Theme) => {
  const spacing = theme.getSpacing();

  // Without flexGrow 0 the list could stretch beyond its height of 72 to fill a taller parent.
  return StyleSheet.create({
    list: { height: 72, flexGrow: 0, backgroundColor: theme.getColors().background.option1 },
    content: { alignItems: 'center', paddingHorizontal: spacing.x5 },
    gap: { width: spacing.x2 },
  });
};
