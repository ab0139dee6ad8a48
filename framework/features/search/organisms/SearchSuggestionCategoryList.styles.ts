/*
 * Styles the category rows below a suggestion: transparent backgrounds, a fixed 48 by 12 box for
 * the image, and a horizontal flip for the icon in right-to-left layouts.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const searchSuggestionCategoryListStylesCreator = (theme: Theme) => {
  const { text } = theme.getColors();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    container: { backgroundColor: 'transparent' },
    title: { ...presets.bodyRS, color: text.secondary },
    titleLabel: { ...presets.bodyBS, marginStart: theme.getSpacing().x1, color: text.primary },
    mirrored: { transform: [{ scaleX: -1 }] },
    image: { width: 48, height: 12, backgroundColor: 'transparent' },
  });
};
