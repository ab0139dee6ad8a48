/*
 * Styles the rating chip laid over the lower start corner of a product picture, letting touches
 * through to what lies beneath. The `label` entry is a measure: ProductCardPDPRatingChips reads
 * its height to work out an offset.
 */
import { StyleSheet } from 'react-native';

import { TEXT_SCALE } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productCardPDPRatingChipsStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x1, x2, x14 } = theme.getSpacing();
  // Scaled by `TEXT_SCALE` below. If the line height were 16, the scale 1, x1 4 and x2 8, a label
  // would take 16 + 8 + 8 = 32.
  const { lineHeight } = theme.getFontPresets().label;

  return StyleSheet.create({
    container: {
      position: 'absolute',
      bottom: x14,
      start: 0,
      backgroundColor: colors.elements.chips.special.ratingsFl,
      pointerEvents: 'none',
    },
    /** What each of the picture's labels takes up, with the space above it. */
    label: { height: lineHeight * TEXT_SCALE + 2 * x1 + x2 },
    chip: { minWidth: 50, justifyContent: 'center' },
  });
}
