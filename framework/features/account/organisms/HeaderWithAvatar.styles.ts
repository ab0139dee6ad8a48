/*
 * Styles a header of two colours: the lower band fills the bottom 42 of 94 units, which leaves 52
 * of the container's own colour above it.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function headerWithAvatarStylesCreator(theme: Theme) {
  const { background } = theme.getColors();
  return StyleSheet.create({
    container: {
      height: 94,
      alignItems: 'center',
      justifyContent: 'flex-end',
      backgroundColor: background.option1,
    },
    lowerBand: {
      position: 'absolute',
      start: 0,
      end: 0,
      bottom: 0,
      height: 42,
      backgroundColor: background.option2,
    },
  });
}
