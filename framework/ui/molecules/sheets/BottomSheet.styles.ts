/*
 * Styles the sheet's drag handle and its themed background. The indicator's radius of 3 is half
 * its height of 6, which makes its ends fully round.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function bottomSheetStylesCreator(theme: Theme) {
  const colors = theme.getColors();

  return StyleSheet.create({
    handleIndicatorStyles: {
      width: 56,
      height: 6,
      borderRadius: 3,
      backgroundColor: colors.system.option1,
    },
    handleStyles: { height: 32, justifyContent: 'center' },
    background: { backgroundColor: colors.background.option1 },
  });
}
