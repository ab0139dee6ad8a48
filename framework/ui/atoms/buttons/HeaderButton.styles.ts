/*
 * Builds the header button's styles from the theme. Android gets a start margin of 4, and negative
 * offsets push the badge past the top and end edges.
 */
import { StyleSheet } from 'react-native';

import { isAndroid } from '@framework/platform/os';

import type { Theme } from '../../theme/ThemeProvider';

export const headerButtonStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    container: { marginStart: isAndroid ? 4 : 0 },
    text: { ...presets.buttonRL, fontSize: 16, color: colors.text.title.leftAndRightTopNavBar },
    emptyBadgeStyle: { top: -2, end: -1, borderColor: colors.elements.badge.option1Str },
  });
};
