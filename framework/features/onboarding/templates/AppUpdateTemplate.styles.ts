/*
 * Centres the update card and caps its width: a screen 360 wide is filled, one 800 wide gives it
 * 400.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function appUpdateStylesCreator(theme: Theme) {
  return StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      backgroundColor: theme.getColors().background.option1,
    },
    container: {
      flex: 1,
      justifyContent: 'center',
      width: '100%',
      maxWidth: 400,
      padding: theme.getSpacing().x4,
    },
  });
}
