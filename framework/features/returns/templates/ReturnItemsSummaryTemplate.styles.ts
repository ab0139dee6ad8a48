import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function returnItemsSummaryTemplateStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option2 },
    content: { paddingBottom: x6 },
    row: {
      ...presets.bodyRS,
      padding: x5,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: colors.elements.divider.option1,
      color: colors.text.primary,
      backgroundColor: colors.elements.lists.default,
    },
    bold: { ...presets.bodyBS, color: colors.text.primary },
  });
}
