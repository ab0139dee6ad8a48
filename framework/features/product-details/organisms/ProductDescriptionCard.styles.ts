/*
 * Builds the theme-dependent styles of the description card: a bordered box that spaces its
 * children, and a text style. The text colour follows the spread font preset, so it wins over a
 * colour the preset may carry.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productDescriptionCardStylesCreator(theme: Theme) {
  const { elements, text } = theme.getColors();
  const { x2, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    card: {
      gap: x2,
      marginHorizontal: x5,
      marginBottom: x5,
      padding: x4,
      borderWidth: 1,
      borderColor: elements.divider.option1,
      backgroundColor: elements.productDescriptionCard.background,
    },
    description: {
      ...theme.getFontPresets().productDescriptionCardBodyRs,
      color: text.productDescriptionCard,
    },
  });
}
