/*
 * Styles the page dots. Neighbouring dots each add half of x1, which makes a gap of x1 between
 * them. The horizontal row lies over the pages near the bottom edge and lets touches through,
 * while the vertical column stays in the normal layout.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const pageControlStylesCreator = (theme: Theme) => {
  const { activeFl, activeStr } = theme.getColors().controls.pageViewControl.onLight;
  const gap = theme.getSpacing().x1 / 2;

  return StyleSheet.create({
    indicator: {
      width: 8,
      height: 8,
      borderRadius: 4,
      borderWidth: 1,
      borderColor: activeStr,
      marginHorizontal: gap,
    },
    indicatorSelected: { backgroundColor: activeFl },
    verticalIndicator: { marginHorizontal: 0, marginVertical: gap },
    inline: { flexDirection: 'row' },
    column: { flexDirection: 'column' },
    indicatorWrapper: {
      position: 'absolute',
      start: 0,
      end: 0,
      bottom: '9%',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
    verticalIndicatorWrapper: { alignItems: 'center' },
    pdpWrapperPosition: { bottom: 8 },
  });
};
