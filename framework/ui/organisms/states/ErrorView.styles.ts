/*
 * Builds the container style of the error view, which fills the space it gets and centres its
 * content on a themed background.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function errorViewStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: x5,
      backgroundColor: colors.background.option2,
    },
  });
}
