/*
 * Sets the side margin of the whole list and the inner side padding of its header rows.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function linksBannerStylesCreator(theme: Theme) {
  const { x3, x4 } = theme.getSpacing();

  return StyleSheet.create({
    container: { marginHorizontal: x3 },
    titleContainer: { paddingHorizontal: x4 },
  });
}
