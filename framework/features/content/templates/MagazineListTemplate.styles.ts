/*
 * Builds the styles of a magazine teaser: its outer spacing, the centred date, and the row that
 * holds the link text and its arrow.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function magazineListStyleCreator(theme: Theme) {
  const { bodyRS, bodyBS } = theme.getFontPresets();
  const { x1, x3, x4 } = theme.getSpacing();

  return StyleSheet.create({
    container: { paddingHorizontal: x4, paddingTop: x4 },
    date: { ...bodyRS, textAlign: 'center', marginBottom: x3 },
    footer: { flexDirection: 'row', alignItems: 'flex-end', gap: x1, marginTop: x3 },
    footerText: { ...bodyBS },
  });
}
