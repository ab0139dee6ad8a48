/*
 * Builds the styles of one points row from the theme: a source column that takes the free width
 * and a centred amount column beside it.
 */
import { StyleSheet } from 'react-native';

import { leftToRight } from '@framework/platform/direction';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function dataPointsCardStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x4 } = theme.getSpacing();

  // Spread order matters in `points`: `dataPoints` overrides whatever it shares with `h3`, and
  // `leftToRight` comes last so neither preset can undo the direction.
  return StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: x4,
      paddingHorizontal: x4,
      paddingVertical: x2,
      backgroundColor: colors.background.option2,
    },
    source: { flex: 1, gap: x1 },
    title: presets.bodyBS,
    note: { ...presets.bodyRXS, color: colors.text.secondary },
    amount: { alignItems: 'center' },
    // Keeps the minus of spent points before the digits in Arabic.
    points: { ...presets.h3, ...presets.dataPoints, ...leftToRight },
    centred: { textAlign: 'center' },
  });
}
