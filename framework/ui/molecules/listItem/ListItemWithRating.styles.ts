/*
 * Styles for the line with the stars and the review count. `reviews` and `noReviews` differ only
 * in their font preset, and both set `lineHeight` after it so that 16 applies. `rtlArrow` mirrors
 * an icon horizontally.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function listItemWithRatingStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: x3 },
    ratingMargin: { marginEnd: x1 },
    reviews: {
      ...presets.footnoteRS,
      lineHeight: 16,
      marginStart: x2,
      color: colors.text.secondary,
    },
    noReviews: {
      ...presets.footnoteRM,
      lineHeight: 16,
      marginStart: x2,
      color: colors.text.secondary,
    },
    rtlArrow: { transform: [{ scaleX: -1 }] },
  });
}
