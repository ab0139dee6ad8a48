/*
 * Builds the styles shared by the orders screen, its template and its rows from the theme.
 */
import { StyleSheet } from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function myOrdersTemplateStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x1, x3, x4, x5, x11 } = theme.getSpacing();

  // The card container serves the empty state of the whole screen and that of a single tab; narrow
  // screens get the smaller x5 side padding.
  return StyleSheet.create({
    container: { flex: 1 },
    tabs: { backgroundColor: colors.background.option1 },
    divider: { height: x3 },
    orderSummaryContainer: { paddingTop: x4, paddingBottom: x1 },
    orderSummaryDescription: { color: colors.text.primary },
    contentCardContainer: {
      justifyContent: 'flex-start',
      paddingTop: 145,
      paddingHorizontal: IS_NARROW_SCREEN ? x5 : x11,
    },
  });
}
