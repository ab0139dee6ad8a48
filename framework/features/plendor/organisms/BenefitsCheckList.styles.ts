/*
 * Supplies the one text style of the checklist rows, the theme's `bodyRS` preset for titles.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function benefitsCheckListStylesCreator(theme: Theme) {
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    title: presets.bodyRS,
  });
}
