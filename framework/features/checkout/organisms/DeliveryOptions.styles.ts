/*
 * Builds the text styles for a delivery option: title, subtitle and price. The price uses
 * marginStart, so its gap switches sides in right-to-left layouts.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function deliveryOptionsStylesCreator(theme: Theme) {
  const { text } = theme.getColors();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    title: { ...presets.bodyBS, color: text.primary },
    subTitle: { ...presets.label, color: text.secondary },
    price: { ...presets.bodyBS, marginStart: theme.getSpacing().x2, color: text.secondary },
  });
}
