/*
 * Turns the theme's colours, font presets and spacing into the styles of an order card, its
 * thumbnail strip and its label and value lines.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function orderCardStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3, x4, x5, x8 } = theme.getSpacing();

  // The strip's margin is x5 - x1 because each thumbnail pads its image by x1, so the outer images
  // start x5 from the edge, in line with the bottom row. The overlay fills the thumbnail including
  // that padding, and its own x1 margin narrows it to the image again.
  return StyleSheet.create({
    container: { paddingTop: x8, backgroundColor: colors.background.option1 },
    button: { marginBottom: x3 },
    statusRow: { paddingTop: 0 },
    failedTitle: { color: colors.text.invalid },
    description: presets.bodyBS,
    // Each thumbnail carries half a gap on either side.
    strip: { flexDirection: 'row', marginHorizontal: x5 - x1, marginBottom: x4 },
    thumbnail: { width: '25%', paddingHorizontal: x1 },
    image: { width: '100%', aspectRatio: 3 / 4 },
    squareImage: { width: '100%', aspectRatio: 1 },
    overlay: {
      ...StyleSheet.absoluteFill,
      marginHorizontal: x1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background.overlayDark30,
    },
    count: { ...presets.bodyBM, color: colors.text.primaryOpt1 },
    bottomRow: { flexDirection: 'row', alignItems: 'center', gap: x2, paddingHorizontal: x5 },
    lines: { flex: 1, gap: x1 },
    line: { flexDirection: 'row', gap: x1 },
    label: { ...presets.bodyRS, color: colors.text.secondary },
    value: { ...presets.bodyRS, flexShrink: 1 },
  });
}
