/*
 * Builds the styles for picking ordered products to review from the theme's colors, font presets
 * and spacing; the list takes the height that the title leaves.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function myOrdersSubmitReviewsTemplateStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    title: {
      ...presets.bodyRM,
      paddingHorizontal: x5,
      paddingVertical: x4,
      color: colors.text.primary,
    },
    list: { flex: 1 },
    listContent: { paddingBottom: x4 },
  });
}
