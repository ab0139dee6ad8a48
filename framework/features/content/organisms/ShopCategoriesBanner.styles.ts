/*
 * Sets the section's outer spacing and removes the title's top padding, so only the container's
 * own padding remains above it.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function shopCategoriesBannerStylesCreator(theme: Theme) {
  const { x2, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { marginHorizontal: x5, paddingVertical: x4 },
    title: { paddingTop: 0, paddingBottom: x2 },
  });
}
