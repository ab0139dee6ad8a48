import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function tabbedRecommendationStylesCreator(theme: Theme) {
  const { x2, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { paddingBottom: x2 },
    tabs: { paddingHorizontal: x5 },
  });
}
