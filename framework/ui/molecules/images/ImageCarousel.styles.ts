/*
 * Gives slides a 3:4 shape, sets the gap between them and pins the icon to the top end corner.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function imageCarouselStylesCreator(theme: Theme) {
  const { x2 } = theme.getSpacing();

  return StyleSheet.create({
    image: { aspectRatio: 0.75 },
    separator: { width: x2 },
    buttonIcon: { position: 'absolute', top: x2, end: x2 },
  });
}
