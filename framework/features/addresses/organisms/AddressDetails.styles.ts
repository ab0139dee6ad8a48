/*
 * Creates the themed styles for the delivery address row, whose text takes the width left beside
 * the icon and whose minimum height keeps short and two-line addresses alike.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function addressDetailsStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x5, x16 } = theme.getSpacing();

  return StyleSheet.create({
    title: { paddingTop: x1 },
    address: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: x3,
      minHeight: x16 + x3,
      paddingHorizontal: x5,
      paddingBottom: x3,
    },
    addressText: { ...presets.bodyRS, flex: 1, color: colors.text.primary },
  });
}
