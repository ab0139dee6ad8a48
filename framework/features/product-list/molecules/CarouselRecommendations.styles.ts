/*
 * Builds the styles of the recommendations carousel from the theme. Each card carries the gap
 * before it, so `items` adds the one after the last card; start and end follow the writing
 * direction.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function carouselRecommendationsStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x3 } = theme.getSpacing();

  return StyleSheet.create({
    container: { backgroundColor: colors.background.option1 },
    title: { paddingHorizontal: x3 },
    categories: { paddingStart: x3, paddingBottom: x3 },
    viewAll: { paddingHorizontal: x3, marginBottom: x3 },
    items: { paddingEnd: x3 },
    itemContainer: { flexGrow: 1, marginStart: x3 },
    card: { flexGrow: 1 },
  });
}
