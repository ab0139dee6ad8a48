/*
 * Styles the star distribution: rows of a star label, a bar over a thin line, and a count.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * The minimum widths of 64 and 36 line the rows up: while the texts fit in them, each scale,
 * taking the rest through `flex: 1`, starts at the same place and has the same length.
 */
export function starDistributionScaleStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2 } = theme.getSpacing();

  return StyleSheet.create({
    container: { gap: x2 },
    row: { flexDirection: 'row', alignItems: 'center', gap: x2 },
    stars: { ...presets.label, minWidth: 64, color: colors.text.primary },
    scale: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    line: {
      position: 'absolute',
      start: 0,
      end: 0,
      height: 1,
      backgroundColor: colors.elements.divider.option2,
    },
    bar: { height: 8, backgroundColor: colors.controls.timeline.activeFl },
    count: { ...presets.label, minWidth: 36, textAlign: 'end', color: colors.text.secondary },
  });
}
