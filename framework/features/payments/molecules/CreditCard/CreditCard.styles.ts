/*
 * Creates the styles shared by the card form and its CVV tooltip from the current theme. The
 * tooltip also reads the colour of `tooltipText` for its close button, so that style has to keep
 * one.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function creditCardStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3, x4, x5, x8 } = theme.getSpacing();

  // `flexShrink` lets the tooltip's text wrap beside the close button instead of pushing it out.
  return StyleSheet.create({
    description: { ...presets.bodyRS, marginBottom: x5, color: colors.text.secondary },
    // Groups of digits would swap places in a right-to-left line.
    digits: { writingDirection: 'ltr' },
    row: { flexDirection: 'row', gap: x4, marginTop: x5 },
    rowAboveSwitches: { marginBottom: x8 },
    half: { flex: 1 },
    switchRow: { paddingHorizontal: 0, backgroundColor: colors.transparent },
    tooltip: { flexDirection: 'row', alignItems: 'flex-start', gap: x3 },
    tooltipText: { ...presets.bodyRXS, flexShrink: 1, color: colors.text.tooltip },
  });
}
