/*
 * Builds the carousel's styles from the theme: the section title, and a clipped horizontal strip
 * of placeholders, both using one spacing step.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function carouselStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3 } = theme.getSpacing();

  return StyleSheet.create({
    title: { ...presets.h4, color: colors.text.title.section, margin: x3 },
    loader: { flexDirection: 'row', gap: x3, paddingHorizontal: x3, overflow: 'hidden' },
  });
}
