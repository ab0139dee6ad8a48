/*
 * Lays out the points screen. In the table the points column keeps a basis of 100 while the source
 * column takes the remaining width, and `gap` is the height of the separator between history rows.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function myPointsStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x5 } = theme.getSpacing();

  return StyleSheet.create({
    fill: { flex: 1 },
    table: { paddingVertical: x2 },
    sourceColumn: { flex: 1 },
    pointsColumn: { flexGrow: 0, flexBasis: 100 },
    points: { textAlign: 'end' },
    source: { color: colors.text.secondary },
    historyTitle: { ...presets.h4, paddingHorizontal: x5, paddingTop: x5, paddingBottom: x3 },
    history: { paddingHorizontal: x5, paddingBottom: x5 },
    gap: { height: x2 },
  });
}
