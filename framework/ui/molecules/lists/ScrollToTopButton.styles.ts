/*
 * Builds the style of a round floating button in the bottom end corner. `end` follows the writing
 * direction, and a radius of half the side turns the square into a circle.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function scrollToTopButtonStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x5, x11 } = theme.getSpacing();

  return StyleSheet.create({
    container: {
      position: 'absolute',
      end: x5,
      bottom: x5,
      width: x11,
      height: x11,
      borderRadius: x11 / 2,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: colors.buttons.iconButton.backgroundStr,
      backgroundColor: colors.buttons.iconButton.backgroundFl,
      boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)',
    },
  });
}
