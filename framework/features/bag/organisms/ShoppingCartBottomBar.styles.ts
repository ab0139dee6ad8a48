/*
 * Styles the bar below the cart, which holds the total and the checkout button.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function shoppingCartBottomBarStyleCreator(theme: Theme) {
  // The instalments' negative margin cancels the bar's horizontal padding, so both must use x4.
  const { x3, x4 } = theme.getSpacing();

  return StyleSheet.create({
    container: { backgroundColor: theme.getColors().background.option1 },
    snackbarAnchor: { zIndex: 1 },
    bottomBar: { borderTopWidth: 0, paddingHorizontal: x4, paddingVertical: x3 },
    total: { marginBottom: x3, gap: x3 },
    instalments: { marginHorizontal: -x4 },
  });
}
