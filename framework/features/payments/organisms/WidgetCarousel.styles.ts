/*
 * Builds the styles of the carousel: pages and page dots side by side in a row, and pages that
 * centre their content and clip what exceeds their height.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function widgetCarouselStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingEnd: x5,
      backgroundColor: colors.elements.notifications.neutralFl,
    },
    page: { justifyContent: 'center', overflow: 'hidden' },
  });
}
