/*
 * Lays two cells side by side, and `flex: 1` gives them equal widths.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function offersGridStylesCreator(theme: Theme) {
  const { x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    row: { flexDirection: 'row', gap: x4, marginHorizontal: x5, marginBottom: x5 },
    cell: { flex: 1 },
  });
}
