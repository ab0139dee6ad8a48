/*
 * Lays the filter button and the option chips out in one row, with spacing from the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function filterBarStylesCreator(theme: Theme) {
  const { x2, x3 } = theme.getSpacing();
  return StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center', gap: x2 },
    chips: { paddingEnd: x3 },
  });
}
