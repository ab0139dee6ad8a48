/*
 * Builds the styles of the linked eGift card page, covering both the centred empty state and the
 * scrolling view with the card and its QR code.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function linkedEGiftCardDetailsTemplateStylesCreator(theme: Theme) {
  const { background, text } = theme.getColors();
  const { x2, x3, x4, x5, x6 } = theme.getSpacing();
  // In the hint the font preset is spread first, so the alignment and colour after it win over any
  // the preset sets.
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option2 },
    page: { flex: 1 },
    empty: { flex: 1, justifyContent: 'center', paddingHorizontal: x5 },
    content: { alignItems: 'center', paddingHorizontal: x5, paddingVertical: x6 },
    code: {
      marginTop: x6,
      marginBottom: x2,
      padding: x4,
      borderRadius: x3,
      backgroundColor: background.option1,
    },
    hint: { ...theme.getFontPresets().bodyRS, textAlign: 'center', color: text.secondary },
  });
}
