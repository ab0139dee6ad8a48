/*
 * Builds the styles of the returns section from the theme's colours, font presets and spacing, for
 * both the section and its list of items.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function orderDetailsOnlineReturnsInfoStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x4, x5, x6 } = theme.getSpacing();

  // Presets are spread first, so that the colour set after them wins over one that a preset may
  // carry.
  return StyleSheet.create({
    container: { marginTop: x3, backgroundColor: colors.background.option1 },
    heading: { paddingHorizontal: x5, paddingTop: x6 },
    eligible: { color: colors.text.valid },
    ineligible: { color: colors.text.secondary },
    topContent: {
      ...presets.bodyRS,
      paddingHorizontal: x5,
      paddingVertical: x4,
      color: colors.text.secondary,
    },
    group: { gap: x1, paddingHorizontal: x5, paddingVertical: x4 },
    status: { ...presets.bodyBS, color: colors.text.primary },
    detail: { ...presets.bodyRS, color: colors.text.secondary },
  });
}
