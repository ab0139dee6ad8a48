/*
 * Builds the themed row styles for a list of choices. A selected row draws a bottom border of its
 * own, so the row after it drops its top border and the two lines do not double up.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function selectorSheetStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x4 } = theme.getSpacing();

  return StyleSheet.create({
    row: {
      padding: x4,
      borderTopWidth: 1,
      borderColor: colors.elements.divider.option1,
      backgroundColor: colors.elements.lists.default,
    },
    selectedRow: {
      borderBottomWidth: 1,
      borderColor: colors.elements.divider.option2,
      backgroundColor: colors.elements.lists.selected,
    },
    rowAfterSelected: { borderTopWidth: 0 },
    text: { ...presets.label, textAlign: 'center', color: colors.text.primary },
  });
}
