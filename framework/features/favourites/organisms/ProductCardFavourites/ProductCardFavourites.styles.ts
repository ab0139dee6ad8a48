/*
 * Builds the style sheet that the favourites card and its image, details and action parts share,
 * taking colours, spacing and fonts from the theme. The parts look it up by the creator's name, so
 * renaming a style here affects several components.
 */
import { StyleSheet } from 'react-native';

import { direction } from '@framework/platform/direction';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * Also the height of the square frame: that style overrides the height alone, turning 93 by 124
 * into 93 by 93.
 */
const IMAGE_WIDTH = 93;

export const productCardFavouritesStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const { x1, x2, x3, x4, x8, x10 } = theme.getSpacing();
  const presets = theme.getFontPresets();

  // The end padding of `details` keeps the texts clear of the absolutely placed `trashButton`, so
  // the two sizes belong together. `action` starts from a width of 106, so two fit side by side
  // from 212 plus the gap; below that they wrap, and `flexGrow` stretches them to the full row.
  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      gap: x3,
      padding: x4,
      backgroundColor: colors.background.option2,
    },
    imageFrame: { width: IMAGE_WIDTH, height: 124 },
    squareImageFrame: { height: IMAGE_WIDTH },
    image: { width: '100%', height: '100%' },
    soldOutOverlay: {
      ...StyleSheet.absoluteFill,
      backgroundColor: colors.controls.productAttribute.notInStockOverlay,
    },
    content: { flex: 1, justifyContent: 'space-between', gap: x2 },
    details: { alignItems: 'flex-start', gap: x1, paddingEnd: x10 },
    trashButton: {
      position: 'absolute',
      top: 0,
      end: 0,
      width: x8,
      height: x8,
      borderRadius: x4,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background.option2,
    },
    // In the flow of the details, where a chips set would otherwise float over them.
    chips: { position: 'relative', bottom: 0, gap: x1 },
    chip: { marginTop: 0 },
    name: presets.bodyRS,
    colourLabel: { ...presets.footnoteRM, color: colors.text.secondary },
    colour: { color: colors.text.primary, textTransform: 'capitalize' },
    greyed: { color: colors.text.disabled },
    tryDifferentSize: { ...presets.footnoteRM, color: colors.text.invalid },
    // On a narrow phone the two buttons stand one above the other.
    actions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: x2 },
    action: { flexGrow: 1, flexBasis: 106 },
    moveToBagButton: { paddingHorizontal: x1 },
    moveToBagText: { fontSize: 12, lineHeight: direction.isRTL() ? 20 : 14 },
  });
};
