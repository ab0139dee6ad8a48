/*
 * Lays the timer out as a centred full-width bar with equal columns. Tabular figures give the
 * digits one width, so the numbers do not shift sideways as they tick, and minWidth keeps the row
 * from shrinking below 55% of the bar.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function countdownTimerStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3 } = theme.getSpacing();

  return StyleSheet.create({
    container: {
      width: '100%',
      alignItems: 'center',
      paddingVertical: x3,
      backgroundColor: colors.background.option2,
    },
    row: { flexDirection: 'row', alignItems: 'flex-start', minWidth: '55%' },
    unit: { flex: 1, alignItems: 'center' },
    value: { ...presets.bodyBM, color: colors.text.primary, fontVariant: ['tabular-nums'] },
    label: { ...presets.bodyRXS, color: colors.text.primary },
  });
}
