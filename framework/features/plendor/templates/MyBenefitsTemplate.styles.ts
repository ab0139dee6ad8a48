/*
 * Lays out the benefits screen, with a theme-spaced gap above the cards.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function myBenefitsStylesCreator(theme: Theme) {
  const { x4 } = theme.getSpacing();

  return StyleSheet.create({
    screen: { flex: 1 },
    cards: { paddingTop: x4 },
  });
}
