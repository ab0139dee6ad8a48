/*
 * Lets the viewer fill its parent and floats the close button over the pictures' top end corner.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function zoomImagesStylesCreator(theme: Theme) {
  const { x3, x4 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1 },
    close: { position: 'absolute', top: x3, end: x4 },
  });
}
