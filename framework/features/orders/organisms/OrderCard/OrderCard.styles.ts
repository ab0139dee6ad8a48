/*
 * Supplies the theme-based styles for the order card and its thumbnail strip, which look them up
 * under the same registry name; renaming a key here affects both components.
 */
import { StyleSheet } from 'react-native';

import { leftToRight } from '@framework/platform/direction';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function orderCardStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x4, x5, x8 } = theme.getSpacing();

  // The cell carries the x1 padding and an inner box carries the aspect ratio, so an overlay
  // placed in that box needs no margin to match the image. The facts column grows and shrinks but
  // keeps its content width as basis; with flex: 1 the basis would be zero and the bottom row
  // would hardly ever wrap.
  return StyleSheet.create({
    container: { paddingTop: x8, backgroundColor: colors.background.option1 },
    button: { marginBottom: x3 },
    statusRow: { paddingTop: 0, paddingBottom: x4 },
    calledOff: { color: colors.text.invalid },
    description: presets.bodyBS,
    thumbnails: { flexDirection: 'row', marginHorizontal: x5 - x1, marginBottom: x4 },
    cell: { width: '25%', paddingHorizontal: x1 },
    portrait: { aspectRatio: 0.75 },
    square: { aspectRatio: 1 },
    overlay: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background.overlayDark30,
    },
    count: { ...presets.bodyBM, ...leftToRight, color: colors.text.primaryOpt1 },
    bottomRow: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: x3,
      paddingHorizontal: x5,
    },
    facts: { flexGrow: 1, flexShrink: 1, gap: x1 },
    label: { ...presets.bodyRS, color: colors.text.secondary },
    value: { ...presets.bodyRS, color: colors.text.primary },
  });
}
