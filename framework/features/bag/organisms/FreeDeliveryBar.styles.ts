/*
 * Builds the theme styles of the free delivery bar.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function freeDeliveryBarStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3 } = theme.getSpacing();

  // The flex on progress lets the bar take the width that the threshold text leaves in the row.
  return StyleSheet.create({
    container: { marginTop: x2, gap: x1 },
    title: { ...presets.bodyRS, color: colors.text.notification },
    boldTitle: { ...presets.bodyBS, color: colors.text.accent },
    progressRow: { flexDirection: 'row', alignItems: 'center', gap: x3 },
    progress: { flex: 1 },
    threshold: { ...presets.footnoteRM, color: colors.text.secondary },
  });
}
