/*
 * Pins the chip x4 below the top at the start edge, and lets touches pass through it.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const productCardPLPRatingChipsStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    container: {
      position: 'absolute',
      top: theme.getSpacing().x4,
      start: 0,
      pointerEvents: 'none',
    },
  });
