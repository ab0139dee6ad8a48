/*
 * Supplies the spacing of the size guide and of its unit switcher, whose segments have a fixed
 * width of 191 points.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productSizeGuideStylesCreator(theme: Theme) {
  const { x3, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    content: { paddingBottom: x5 },
    switcher: { gap: x3, paddingHorizontal: x5, paddingVertical: x4 },
    switcherTitle: theme.getFontPresets().bodyRS,
    segments: { width: 191 },
  });
}
