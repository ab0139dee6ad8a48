/*
 * Styles the row of stars. The container's negative margin cancels the outer margins of the first
 * and last star, so the row's edges line up with its surroundings.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const ratingsStylesCreator = (theme: Theme) => {
  const { x1, x3 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flexDirection: 'row' },
    containerBasic: { marginHorizontal: -x1 },
    containerLarge: { marginHorizontal: -x3 },
    pointBasic: { marginHorizontal: x1 },
    pointLarge: { marginHorizontal: x3 },
    iconRtl: { transform: [{ scaleX: -1 }] },
  });
};
