/*
 * Spacing of the empty bag's card; `cardAboveRecommendations` replaces only the top padding, so it
 * must come after `card`.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function emptyShoppingCartStylesCreator(theme: Theme) {
  const { x5, x6, x8 } = theme.getSpacing();

  return StyleSheet.create({
    card: { paddingTop: 170, paddingBottom: x6, paddingHorizontal: x5 },
    cardAboveRecommendations: { paddingTop: x8 },
  });
}
