import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function myOrdersSubmitReviewsTemplateStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x4 } = theme.getSpacing();

  return StyleSheet.create({
    title: { ...presets.bodyRM, padding: x4, color: colors.text.primary },
    list: { flex: 1 },
    listContent: { gap: x4, paddingHorizontal: x4, paddingBottom: x4 },
  });
}
