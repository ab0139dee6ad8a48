/*
 * Styles the camera bar as a strip 60 high, laid over the page from side to side, with a
 * see-through button 48 high centred in it, which leaves 6 above and below.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * The container has no bottom of its own: the component adds it from the keyboard's height.
 */
export const searchBottomBarStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    container: {
      position: 'absolute',
      start: 0,
      end: 0,
      zIndex: 1,
      height: 60,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.getColors().background.option1,
    },
    button: {
      flexDirection: 'column',
      gap: theme.getSpacing().x1,
      height: 48,
      borderWidth: 0,
      backgroundColor: 'transparent',
    },
  });
