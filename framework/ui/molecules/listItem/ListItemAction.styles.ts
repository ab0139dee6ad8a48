/*
 * Builds the theme-dependent styles of the action row, which looks them up by this function's
 * name. They cover the button and the text and wrapper of the chip.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function listItemWithActionStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3 } = theme.getSpacing();

  return StyleSheet.create({
    textChip: { ...presets.bodyRS, color: colors.buttons.primary.defaultStr },
    buttonStyle: { flex: 1, marginStart: x3, backgroundColor: colors.buttons.primary.defaultFl },
    chipsWrapperBackground: { alignSelf: 'center', paddingVertical: x1, paddingHorizontal: x2 },
  });
}
