/*
 * Builds the round icon button's style from the theme. The radius equals the side, which makes a
 * circle, and pressedAsOne is spread last so its entries win.
 */
import { StyleSheet } from 'react-native';

import { pressedAsOne } from '@framework/platform/readerFocus';

import type { Theme } from '../../theme/ThemeProvider';

export const buttonIconStylesCreator = (theme: Theme) => {
  const { backgroundFl, backgroundStr } = theme.getColors().buttons.iconButton;

  return StyleSheet.create({
    buttonIcon: {
      width: 32,
      height: 32,
      borderRadius: 32,
      borderWidth: 1,
      borderColor: backgroundStr,
      backgroundColor: backgroundFl,
      alignItems: 'center',
      justifyContent: 'center',
      ...pressedAsOne,
    },
  });
};
