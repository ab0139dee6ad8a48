/*
 * Builds the style sheet that both the summary card and its VAT section look up by name, with
 * colours, font presets and spacing taken from the theme passed in, so a change here shows in both
 * components.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function summaryCardStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { backgroundColor: colors.background.option1 },
    block: { gap: x2, paddingHorizontal: x5, paddingVertical: x4 },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: x2,
      paddingHorizontal: x5,
      paddingVertical: x4,
    },
    headerTexts: { flex: 1, gap: x1 },
    paidUsing: presets.bodyBS,
    detail: { ...presets.bodyRS, color: colors.text.secondary },
    smallPrint: { ...presets.label, color: colors.text.secondary },
  });
}
