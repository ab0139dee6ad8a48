/*
 * Keeps the category header at a fixed height, which the component gives to both the container and
 * its picture.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function categoryWithProductRecommendationStylesCreator(theme: Theme) {
  const { x4 } = theme.getSpacing();

  return StyleSheet.create({
    container: { marginTop: x4 },
    header: { height: 168 },
  });
}
