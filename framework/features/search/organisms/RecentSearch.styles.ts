import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const recentSearchStylesCreator = (theme: Theme) => {
  const { text } = theme.getColors();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    queryContainer: { flexShrink: 1, marginEnd: theme.getSpacing().x1 },
    query: { ...presets.bodyRM, color: text.primary },
    title: { ...presets.bodyRM, color: text.secondary },
    titleLabel: { ...presets.bodyBM, color: text.primary },
  });
};
