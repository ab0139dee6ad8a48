/*
 * Sizes the calendar for the picker and for both of its grids. Cells, arrows and the header are
 * all `x10` high, so days and years can trade places in one body.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function datePickerStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x5, x10 } = theme.getSpacing();

  // Seven days of 14.28% make 99.96% and fit on one row; rounded up to 14.29% they would make
  // 100.03% and push the seventh day onto the next. Years stand four to a row.
  return StyleSheet.create({
    modal: { margin: x5 },
    header: { flexDirection: 'row', alignItems: 'center' },
    month: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: x2, height: x10 },
    title: presets.bodyBM,
    step: { width: x10, height: x10, alignItems: 'center', justifyContent: 'center' },
    // The names of the days and six weeks, so that the buttons stay put from month to month.
    body: { height: x10 * 7, marginVertical: x2 },
    grid: { flexDirection: 'row', flexWrap: 'wrap' },
    cell: { height: x10, borderRadius: x5, alignItems: 'center', justifyContent: 'center' },
    day: { width: '14.28%' },
    year: { width: '25%' },
    chosen: { backgroundColor: colors.elements.datePicker.daySelected },
    weekday: { ...presets.bodyRXS, color: colors.text.secondary },
    value: presets.bodyRS,
    disabled: { color: colors.text.disabled },
  });
}
