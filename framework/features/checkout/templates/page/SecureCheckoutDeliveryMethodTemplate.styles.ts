/*
 * Builds the style sheet that the checkout page and its sections share, taking colors, spacing and
 * fonts from the theme. A change here can therefore show in several sections at once.
 */
import { StyleSheet } from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function secureCheckoutDeliveryMethodTemplateStylesCreator(theme: Theme) {
  const { background, text } = theme.getColors();
  const { x2, x3, x4, x5, x6 } = theme.getSpacing();

  // growingRow sets an automatic height so that long addresses can wrap, and wideModal takes its
  // side margin from the screen width.
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option2 },
    content: { paddingBottom: x6 },
    chosenRows: {
      gap: x2,
      paddingHorizontal: x5,
      paddingBottom: x5,
      backgroundColor: background.option1,
    },
    chosenValue: { color: text.primary },
    growingRow: { height: 'auto', gap: x3, paddingVertical: x4 },
    paymentMethodsSecondaryTextColor: { color: text.secondary },
    wideModal: { marginHorizontal: IS_NARROW_SCREEN ? x2 : x5 },
    modalTitle: theme.getFontPresets().h3,
    total: { marginBottom: x3 },
  });
}
