/*
 * Styles a row of icons in square boxes of `x6`, with an end margin of `x3` as the separator.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function iconsSetStylesCreator(theme: Theme) {
  const { x3, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center' },
    iconContainer: { width: x6, height: x6, alignItems: 'center', justifyContent: 'center' },
    iconSeparator: { marginEnd: x3 },
  });
}
