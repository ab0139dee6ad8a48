/*
 * Builds the styles for the card list and its bottom sheets from the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function myFitTemplateStylesCreator(theme: Theme) {
  const { x3, x4, x5 } = theme.getSpacing();

  // faqPlaceholder reserves 300 points while the FAQ is loading or has failed, so the sheet does
  // not collapse around a small indicator.
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: theme.getColors().background.option1 },
    cards: { gap: x4, padding: x5 },
    sizeSheetTitle: { ...theme.getFontPresets().h5, paddingHorizontal: x5, paddingVertical: x3 },
    faqTitle: theme.getFontPresets().h4,
    faqContent: { paddingBottom: x3 },
    faqPlaceholder: { minHeight: 300 },
    recommendationMenuContainer: { minHeight: 375 },
    recommendationMenuBar: { marginTop: x4 },
  });
}
