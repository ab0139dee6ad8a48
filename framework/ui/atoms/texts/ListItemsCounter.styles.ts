/*
 * Gives the item counter its themed text style, with a separate entry that adds an end margin of
 * 15.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const listItemsCounterStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    text: { ...presets.buttonRL, color: colors.text.title.leftAndRightTopNavBar },
    counterHeaderWrapper: { marginEnd: 15 },
  });
};
