/*
 * Styles for the selection steps, where the list takes the height left between title and footer,
 * which keeps the button at the bottom however short the list is.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function initAppSelectionStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x4, x8 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option2 },
    logo: { alignItems: 'center', marginTop: x8 },
    title: { ...theme.getFontPresets().h4, textAlign: 'center', margin: x4 },
    list: { flex: 1 },
    footer: { padding: x4, borderTopWidth: 1, borderTopColor: colors.elements.divider.option1 },
  });
}
