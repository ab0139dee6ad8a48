/*
 * Builds an overlay that fills its parent and centres its content, with two optional backgrounds:
 * one at 0.6 alpha, one in the theme colour as it is.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';
import { hexWithAlpha } from '../../utils/colors';

export function loadingViewStylesCreator(theme: Theme) {
  const colors = theme.getColors();

  return StyleSheet.create({
    container: {
      ...StyleSheet.absoluteFill,
      zIndex: 10,
      alignItems: 'center',
      justifyContent: 'center',
    },
    semiTransparentBackground: { backgroundColor: hexWithAlpha(colors.background.option1, 0.6) },
    filledBackground: { backgroundColor: colors.background.option2 },
  });
}
