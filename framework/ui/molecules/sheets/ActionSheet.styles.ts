/*
 * Gives the action sheet its title font and the bottom padding for devices without a bottom inset.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function actionSheetStylesCreator(theme: Theme) {
  const presets = theme.getFontPresets();
  const { x6 } = theme.getSpacing();

  return StyleSheet.create({
    menuHeaderTitleStyle: presets.h4,
    actionSheetPadding: { paddingBottom: x6 },
  });
}
