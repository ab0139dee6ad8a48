/*
 * Styles the collapsible block of extra member details: a header row, a column of fields and the
 * mobile number with its note.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function additionalDetailsFormStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x4, x5 } = theme.getSpacing();

  // `fill` lets the texts take the width left in the header, which pushes the counter after them
  // to the end of the row.
  return StyleSheet.create({
    header: { flexDirection: 'row', alignItems: 'center', gap: x3, paddingVertical: x4 },
    fill: { flex: 1 },
    title: presets.label,
    secondary: { ...presets.label, color: colors.text.secondary },
    fields: { gap: x5, paddingBottom: x5 },
    mobile: { gap: x2 },
    note: { ...presets.footnoteRS, color: colors.text.secondary },
  });
}
