/*
 * Builds the style sheet for the payment step from the theme; the step's template and its eGift
 * row share it, including the muted and invalid text colors.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function secureCheckoutPaymentMethodStylesCreator(theme: Theme) {
  const { background, text } = theme.getColors();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option2 },
    content: { flex: 1 },
    bottomBar: { borderTopWidth: 0, paddingTop: 0 },
    wideModal: { marginHorizontal: theme.getSpacing().x5 },
    secondaryText: { color: text.secondary },
    disabledText: { color: text.disabled },
    expiredSubtitle: { color: text.invalid },
  });
}
