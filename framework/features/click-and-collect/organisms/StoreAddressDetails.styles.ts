/*
 * Styles the store details panel from the theme's colours, fonts and spacing. The panel is 500
 * points high but never more than 75% of its parent, so longer content has to scroll inside it.
 * Phone numbers sit in a row that wraps when there are several.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function storeAddressDetailsStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x4, x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    panel: { height: 500, maxHeight: '75%', backgroundColor: colors.background.option1 },
    content: { gap: x6, paddingHorizontal: x5, paddingVertical: x6 },
    heading: { alignItems: 'flex-start', gap: x3 },
    name: presets.h4,
    collectionFee: { ...presets.bodyRS, color: colors.text.accent },
    section: { flexDirection: 'row', gap: x4 },
    sectionContent: { flex: 1, alignItems: 'flex-start', gap: x2, paddingTop: 2 },
    text: presets.bodyRS,
    phones: { flexDirection: 'row', flexWrap: 'wrap' },
    phone: { ...presets.bodyRS, textDecorationLine: 'underline' },
  });
}
