/*
 * Builds the address book's styles, taking the spacing from the theme except for a fixed top gap
 * on the empty card.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function addressBookTemplateStylesCreator(theme: Theme) {
  const { x8, x9 } = theme.getSpacing();

  return StyleSheet.create({
    content: { paddingTop: x8 },
    emptyCard: { justifyContent: 'flex-start', paddingTop: 145, paddingHorizontal: x9 },
  });
}
