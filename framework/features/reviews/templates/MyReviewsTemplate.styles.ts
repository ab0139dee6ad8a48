/*
 * Builds the styles for the user's review list and for its empty state, which centres its content
 * in the free space.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function myReviewsTemplateStylesCreator(theme: Theme) {
  const { x3, x4 } = theme.getSpacing();

  return StyleSheet.create({
    list: { flex: 1 },
    empty: { flex: 1, justifyContent: 'center', padding: x4 },
    product: { paddingVertical: x3 },
    divider: { marginHorizontal: x4 },
  });
}
