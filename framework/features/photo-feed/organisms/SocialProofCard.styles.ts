/*
 * Builds the photo card's styles from the theme's spacing and background colour.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const socialProofCardStylesCreator = (theme: Theme) => {
  const { x2, x5, x6, x8 } = theme.getSpacing();

  // A single photo takes the full width and gets its height from the ratio, so 300 wide becomes
  // 390 high. Carousel photos have a fixed size instead.
  return StyleSheet.create({
    wrapper: {
      gap: x6,
      paddingVertical: x8,
      backgroundColor: theme.getColors().background.option1,
    },
    texts: { paddingHorizontal: x5, paddingVertical: 0 },
    description: { textAlign: 'center' },
    buttonContainer: { marginTop: x5 },
    image: { width: '100%', aspectRatio: 1 / 1.3 },
    carouselImage: { width: 240, height: 390 },
    separator: { width: x2 },
  });
};
