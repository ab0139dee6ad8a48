/*
 * Styles the card selection page: a container that fills the scroll view, and the theme's invalid
 * colour for expired cards.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function paymentCardSelectionTemplateStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x8 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flexGrow: 1, paddingTop: x8 },
    textInvalid: { color: colors.text.invalid },
  });
}
