/*
 * Builds the styles for the round and square tiles of the category carousel. The tile picks them
 * by a composed key such as `roundTile`, so a style with one prefix needs its twin with the other.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function carouselCategoryStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3, x5 } = theme.getSpacing();

  // The images set no width and fill their tile, so an image's height has to equal its tile's
  // width to stay square. A radius of 104 on a side of 104 makes the round one a circle.
  return StyleSheet.create({
    list: { paddingHorizontal: x5 },
    roundTile: { width: 104, marginEnd: x2 },
    squareTile: { width: 140, marginEnd: x3 },
    roundImage: { height: 104, borderRadius: 104, marginBottom: x3 },
    squareImage: { height: 140, marginBottom: x3 },
    roundTexts: { gap: x2 },
    squareTexts: { gap: x1 },
    title: { ...presets.footnoteRM, color: colors.text.primary },
    subtitle: { ...presets.label, color: colors.text.secondary },
    loneSubtitle: { color: colors.text.primary },
    promoTitle: { ...presets.bodyRS, color: colors.text.primary },
    promoSubtitle: { ...presets.bodyBS, color: colors.text.promo },
    centered: { textAlign: 'center' },
  });
}
