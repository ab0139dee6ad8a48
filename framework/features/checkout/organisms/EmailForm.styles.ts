/*
 * Builds the guest email form's container style. It has no top padding, so the field follows
 * directly on the row above it.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function emailFormStylesCreator(theme: Theme) {
  const { x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: {
      gap: x5,
      paddingHorizontal: x5,
      paddingBottom: x6,
      backgroundColor: theme.getColors().background.option1,
    },
  });
}
