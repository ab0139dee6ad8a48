/*
 * Styles the rows of the radio list, each with a divider along its top edge. Rows have a minimum
 * height, not a fixed one, so a long text can make its row taller.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function radioListActionSheetStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x4, x5, x14 } = theme.getSpacing();

  return StyleSheet.create({
    list: { paddingTop: x4 },
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: x14,
      paddingHorizontal: x5,
      borderTopWidth: 1,
      borderColor: colors.elements.divider.option1,
    },
    text: { ...presets.label, flex: 1, marginStart: x5, color: colors.text.primary },
  });
}
