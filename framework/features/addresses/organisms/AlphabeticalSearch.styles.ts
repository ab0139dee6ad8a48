/*
 * Creates the themed styles for the alphabetical option list and for the card shown when a search
 * finds nothing, with matched letters set in a bolder preset than the rest.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function alphabeticalSearchStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3, x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1 },
    sectionTitle: { ...presets.h4, paddingHorizontal: x5, paddingTop: x6, paddingBottom: x3 },
    option: presets.bodyRM,
    match: presets.bodyBM,
    noResultsCard: { paddingHorizontal: x5, paddingVertical: x6 },
    noResults: { ...presets.bodyRM, textAlign: 'center', color: colors.text.secondary },
  });
}
