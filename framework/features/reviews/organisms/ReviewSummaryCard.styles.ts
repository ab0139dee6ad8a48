/*
 * Styles the review summary: a centred block for the average, and a closing row with the count and
 * the link at opposite ends.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * In `container`, `paddingTop` overrides `padding` for the top edge only. The blocks are spaced by
 * the gap, so they need no margins of their own.
 */
export function reviewSummaryCardStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x4, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: { gap: x6, padding: x4, paddingTop: x6 },
    rating: { alignItems: 'center', gap: x2 },
    average: { ...presets.h1, color: colors.text.primary },
    comment: { ...presets.bodyRS, color: colors.text.secondary },
    finalRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    count: { ...presets.section, color: colors.text.primary },
  });
}
