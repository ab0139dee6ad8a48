/*
 * Sizes the swatch as a square of x4, x6 or x10 and clips its equal stripes to the rounded corners
 * that S and M have.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../theme/ThemeProvider';

export const multiColorStylesCreator = (theme: Theme) => {
  const { x2, x3, x4, x6, x10 } = theme.getSpacing();

  return StyleSheet.create({
    swatch: { flexDirection: 'row', overflow: 'hidden' },
    swatchS: { width: x4, height: x4, borderRadius: x2 },
    swatchM: { width: x6, height: x6, borderRadius: x3 },
    swatchL: { width: x10, height: x10 },
    stripe: { flex: 1 },
  });
};
