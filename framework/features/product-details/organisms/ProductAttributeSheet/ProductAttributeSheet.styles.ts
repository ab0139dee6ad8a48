/*
 * Styles the attribute sheet, its size area and its error view.
 */
import { StyleSheet } from 'react-native';

import { SCREEN_HEIGHT } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productAttributeSheetStylesCreator(theme: Theme) {
  const { x4, x5 } = theme.getSpacing();

  // The error view takes 40% of the screen height, 320 points on a screen of 800, so the sheet
  // keeps some height without the sizes.
  return StyleSheet.create({
    hidden: { display: 'none' },
    sizes: { paddingVertical: x5 },
    error: {
      width: '100%',
      height: 0.4 * SCREEN_HEIGHT,
      alignItems: 'center',
      justifyContent: 'center',
      gap: x4,
      paddingHorizontal: x5,
    },
    errorTitle: { textAlign: 'center' },
    errorText: { ...theme.getFontPresets().bodyRS, textAlign: 'center' },
  });
}
