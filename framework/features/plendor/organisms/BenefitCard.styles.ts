/*
 * Styles a bordered benefit card with an image on top and a padded column of texts below.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function benefitCardStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3 } = theme.getSpacing();

  // The names `listImage` and `carouselImage` are put together from the card type at run time, so
  // a search for them will not find their use.
  return StyleSheet.create({
    card: {
      borderWidth: 1,
      borderColor: colors.elements.divider.option1,
      backgroundColor: colors.background.option1,
    },
    listImage: { width: '100%', height: 80 },
    carouselImage: { width: '100%', height: 120 },
    texts: { gap: x1, padding: x3 },
    title: presets.bodyBS,
    note: { ...presets.bodyRXS, color: colors.text.secondary },
  });
}
