/*
 * Styles the order details card. Each block brings its own top margin, so the container sets
 * padding at the sides and bottom but none at the top.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function orderDetailsCardStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { paddingHorizontal: x5, paddingBottom: x2 },
    block: { marginTop: x4 },
    label: { ...presets.label, color: colors.text.secondary },
    value: { ...presets.label, marginTop: x1, color: colors.text.primary },
  });
}
