/*
 * Builds the styles of the product information template from the theme's colours, fonts and
 * spacing. Font presets are spread first, so the margins and the colour written after them win
 * over equal keys in a preset.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productDetailInfoStylesCreator(theme: Theme) {
  const { background, text } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x4, x5, x8 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option1 },
    content: { padding: x5 },
    webView: { width: '100%', minHeight: 1 },
    nonRefundableLabel: { ...presets.bodyBM, marginTop: x8, color: text.primary },
    attributeName: { ...presets.h4, marginTop: x8, marginBottom: x4, color: text.primary },
    attributeValue: { ...presets.bodyRM, color: text.primary },
  });
}
