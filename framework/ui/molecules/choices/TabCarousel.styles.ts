/*
 * Pads the scrolling row of tabs, which fills at least the viewport, and pins the divider to the
 * bottom edge.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function tabCarouselStylesCreator(theme: Theme) {
  const { x3 } = theme.getSpacing();

  return StyleSheet.create({
    contentContainer: { flexGrow: 1, paddingHorizontal: x3 },
    divider: { position: 'absolute', start: 0, end: 0, bottom: 0 },
    firstTabStyle: {},
  });
}
