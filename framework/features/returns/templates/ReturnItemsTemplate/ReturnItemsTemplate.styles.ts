import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function returnItemsStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option2 },
    section: { backgroundColor: colors.background.option1 },
    card: { marginBottom: x3, backgroundColor: colors.background.option1 },
    eligible: { color: colors.text.valid },
    ineligible: { color: colors.text.secondary },
    promotionNote: {
      ...presets.bodyRS,
      paddingHorizontal: x5,
      paddingTop: x5,
      color: colors.text.secondary,
    },
  });
}
