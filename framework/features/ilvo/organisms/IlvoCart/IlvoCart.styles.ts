/*
 * Gives the cart row and the promotions block beneath it one shared style sheet, which both look
 * up by the creator's name, so a change here reaches both. Fonts, spacing and the chip colours
 * come from the theme.
 */
import { StyleSheet } from 'react-native';

import { injectLocaleService } from '@framework/services/inject';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function ilvoCartStylesCreator(theme: Theme) {
  const { text, elements } = theme.getColors();
  const offer = elements.chips.ilvo;
  const presets = theme.getFontPresets();
  const { x1, x2, x3, x4, x5 } = theme.getSpacing();
  // Right-to-left locales lift both titles by x1: textStyle goes from a top margin of x1 to 0,
  // detailsTitle from 0 to -x1.
  const { isRTL } = injectLocaleService();

  return StyleSheet.create({
    row: { height: 'auto', minHeight: 56, paddingVertical: x4 },
    textStyle: { ...presets.bodyBS, marginTop: isRTL ? 0 : x1 },
    detailsTitle: { ...presets.bodyBS, marginTop: isRTL ? -x1 : 0 },
    subtitle: { ...presets.bodyRS, marginTop: x1, color: text.secondary },
    email: presets.bodyBS,
    promotions: { rowGap: x2, paddingBottom: x5 },
    activeOffer: {
      gap: x2,
      paddingHorizontal: x3,
      borderWidth: 1,
      borderStartWidth: 4,
      borderColor: offer.offerEnabledText,
    },
    offerTitle: presets.bodyRXS,
    offers: { paddingHorizontal: x3 },
    chip: { borderColor: offer.offerEnabledText, backgroundColor: offer.offerEnabledBackground },
    chipText: { color: offer.offerEnabledText },
  });
}
