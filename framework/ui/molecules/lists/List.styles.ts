/*
 * Builds the list's styles: a thin top border that serves as divider, and content that grows to
 * fill the list.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function listStylesCreator(theme: Theme) {
  const colors = theme.getColors();

  return StyleSheet.create({
    rowContainer: { borderTopWidth: 1, borderColor: colors.elements.divider.option1 },
    contentContainer: { flexGrow: 1 },
  });
}
