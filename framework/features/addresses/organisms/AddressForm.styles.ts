/*
 * Creates the themed styles for the address form, with a minimum height that holds its place while
 * fields load.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function addressFormStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x5, x16 } = theme.getSpacing();

  return StyleSheet.create({
    container: { gap: x5, padding: x5, backgroundColor: colors.background.option2 },
    placeholder: { minHeight: 4 * x16 },
  });
}
