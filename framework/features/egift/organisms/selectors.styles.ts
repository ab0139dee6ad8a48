/*
 * Builds two sets of styles from the theme: one for the selector of styles and amounts, the other
 * for the bottom sheet and the card lines in its header.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function giftCardVariantSelectorStylesCreator(theme: Theme) {
  const { x5 } = theme.getSpacing();
  return StyleSheet.create({
    container: { gap: x5, paddingVertical: x5 },
    amount: { alignItems: 'center' },
    input: { paddingHorizontal: x5 },
  });
}

/**
 * The sheet lists `failed` after `loading`, so when both apply the least height is 440, not 333.
 */
export function giftCardBottomSelectorStylesCreator(theme: Theme) {
  const { background, text } = theme.getColors();
  const { x1, x2, x5 } = theme.getSpacing();
  return StyleSheet.create({
    container: { backgroundColor: background.option1 },
    loading: { minHeight: 333 },
    failed: { minHeight: 440 },
    cardData: { gap: x1, paddingHorizontal: x5, paddingTop: x2 },
    cardDataLine: { ...theme.getFontPresets().bodyRS, color: text.secondary },
  });
}
