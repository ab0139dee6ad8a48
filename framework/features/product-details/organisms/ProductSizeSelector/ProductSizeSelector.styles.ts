/*
 * Styles the size selector's column and the lines under its lists. Those lines bring their own
 * horizontal padding, as the container sets only width and gap.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productSizeSelectorStylesCreator(theme: Theme) {
  const presets = theme.getFontPresets();
  const { x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { width: '100%', gap: x4 },
    trueToSize: {
      ...presets.bodyRS,
      paddingHorizontal: x5,
      color: theme.getColors().text.secondary,
    },
    trueToSizeLabel: presets.bodyBS,
    stock: { flexDirection: 'row', paddingHorizontal: x5 },
  });
}
