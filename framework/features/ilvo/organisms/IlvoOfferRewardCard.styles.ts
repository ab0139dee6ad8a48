/*
 * Spaces the parts of the offer card and rounds its picture; the hidden overflow clips the image
 * to those corners.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function offerRewardCardStylesCreator(theme: Theme) {
  const { x1, x2 } = theme.getSpacing();
  return StyleSheet.create({
    container: { gap: x1 },
    picture: { overflow: 'hidden', borderRadius: x2 },
  });
}
