import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productCardPDPRatingChipsStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x14 } = theme.getSpacing();

  return StyleSheet.create({
    container: {
      position: 'absolute',
      bottom: x14,
      start: 0,
      backgroundColor: colors.elements.chips.special.ratingsFl,
      pointerEvents: 'none',
    },
    chip: { minWidth: 50, justifyContent: 'center' },
  });
}
