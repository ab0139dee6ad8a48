import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const searchSuggestionCategoryListStylesCreator = (theme: Theme) => {
  const { text } = theme.getColors();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    container: { backgroundColor: 'transparent' },
    title: { ...presets.bodyRM, color: text.secondary },
    titleLabel: { ...presets.bodyBM, color: text.primary },
    mirrored: { transform: [{ scaleX: -1 }] },
    image: { width: 48, height: 12, backgroundColor: 'transparent' },
  });
};
