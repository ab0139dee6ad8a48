/*
 * Clips the picture to its frame, lets it fill that frame, and holds the optional border and the
 * stretch for frames without a size.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function imageContainerStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x1 } = theme.getSpacing();

  return StyleSheet.create({
    container: { overflow: 'hidden' },
    fill: { flexGrow: 1, alignSelf: 'stretch' },
    image: { flex: 1, alignSelf: 'stretch' },
    border: { borderWidth: 1, borderColor: colors.elements.image.placeholder, padding: x1 },
  });
}
