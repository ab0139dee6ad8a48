/*
 * Builds the dot and line styles of a step timeline from the theme's timeline colours. The base
 * styles carry the active colours, and inactiveElementColor is laid over them for the steps not
 * yet reached.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const timelineStylesCreator = (theme: Theme) => {
  const { activeFl, activeStr, defaultFl, defaultStr } = theme.getColors().controls.timeline;

  return StyleSheet.create({
    container: { alignItems: 'center' },
    row: { flexDirection: 'row' },
    circle: {
      width: 12,
      height: 12,
      borderRadius: 6,
      borderWidth: 1,
      borderColor: activeStr,
      backgroundColor: activeFl,
    },
    separator: { width: 1, height: 41, backgroundColor: activeFl },
    horizontalSeparator: { width: 41, height: 1, backgroundColor: activeFl },
    inactiveElementColor: { borderColor: defaultStr, backgroundColor: defaultFl },
  });
};
