/*
 * Styles the magazine section: heading, link and card list. The component reads
 * list.paddingHorizontal as a number to work out the card width, and the gap between cards is
 * padding inside the item, so it does not add to the scroll step.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function magazinePreviewStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x5, x8 } = theme.getSpacing();

  return StyleSheet.create({
    container: { paddingVertical: x8, backgroundColor: colors.elements.dropdown.hover },
    title: { ...presets.h3, marginBottom: x2, textAlign: 'center', textTransform: 'uppercase' },
    link: { alignSelf: 'center', marginBottom: x8 },
    list: { paddingHorizontal: x5 },
    item: { paddingEnd: x3 },
    cardContent: { flexGrow: 1 },
  });
}
