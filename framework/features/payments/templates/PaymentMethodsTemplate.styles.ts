/*
 * Styles the saved cards page. The screen also uses contentCardContainer from here, to place its
 * empty state near the top.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function paymentMethodsTemplateStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x9 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flexGrow: 1 },
    textInvalid: { color: colors.text.invalid },
    modalTitle: {},
    contentCardContainer: { justifyContent: 'flex-start', paddingTop: 145, paddingHorizontal: x9 },
  });
}
