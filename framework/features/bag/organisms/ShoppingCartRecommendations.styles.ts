/*
 * Spaces the recommendation carousels and leaves room below the last one.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function shoppingCartRecommendationsStylesCreator(theme: Theme) {
  const { x3, x4 } = theme.getSpacing();
  return StyleSheet.create({ container: { gap: x3, paddingBottom: x4 } });
}
