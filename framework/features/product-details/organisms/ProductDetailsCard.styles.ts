/*
 * Provides the two background colours of the product card and the padding that sets the variant
 * selector off from its neighbours, above or below the attributes.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productDetailsCardStylesCreator(theme: Theme) {
  const { background } = theme.getColors();
  const { x2, x3 } = theme.getSpacing();

  return StyleSheet.create({
    backgroundColor1: { backgroundColor: background.option1 },
    backgroundColor2: { backgroundColor: background.option2 },
    selectorOnTop: { paddingTop: x3 },
    selectorBelow: { paddingBottom: x2 },
  });
}
