/*
 * Styles a set of buttons with an even gap, and with equal shares of the row when horizontal.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function buttonsSetStylesCreator(theme: Theme) {
  const { x3 } = theme.getSpacing();

  return StyleSheet.create({
    container: { gap: x3 },
    horizontal: { flexDirection: 'row' },
    share: { flex: 1, justifyContent: 'center' },
  });
}
