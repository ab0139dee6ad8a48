/*
 * Turns the active theme into the style sheet that the parts of the cart product card share. The
 * container is a row, with the image wrapper at a fixed width and the content taking the remaining
 * space through flex. Colours, fonts and gaps come from the theme, so the sheet has to be built
 * again when the theme changes.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * Serves as the wrapper's width and as the height of the square variant. A normal image area is 93
 * by 124; squareImageWrapper, applied after imageWrapper, replaces just the height and gives 93 by
 * 93.
 */
const IMAGE_WIDTH = 93;

export function productCardCartStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3, x4, x6, x8 } = theme.getSpacing();

  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      gap: x3,
      padding: x4,
      backgroundColor: colors.background.option2,
    },
    imageWrapper: { width: IMAGE_WIDTH, height: 124 },
    squareImageWrapper: { height: IMAGE_WIDTH },
    eGiftCardImageWrapper: { backgroundColor: colors.background.option1 },
    image: { width: '100%', height: '100%' },
    disabledFill: {
      ...StyleSheet.absoluteFill,
      backgroundColor: colors.controls.productAttribute.notInStockOverlay,
    },
    favouritesButton: {
      position: 'absolute',
      start: x2,
      bottom: x2,
      width: x8,
      height: x8,
      borderRadius: x4,
    },
    content: { flex: 1, gap: x1 },
    heading: { flexDirection: 'row', alignItems: 'flex-start', gap: x3 },
    titleArea: { flex: 1, alignItems: 'flex-start', gap: x1 },
    name: presets.bodyRS,
    textDisable: { color: colors.text.disabled },
    removeButton: { width: x6, height: x6, borderWidth: 0, backgroundColor: 'transparent' },
    footer: { flexGrow: 1, gap: x1 },
    selectors: { marginTop: 'auto', paddingTop: x1 },
    recipient: { ...presets.footnoteRM, color: colors.text.secondary },
    errorPromptText: { ...presets.footnoteRM, color: colors.text.invalid },
    lowStockLabel: { ...presets.footnoteRM, color: colors.text.promo },
  });
}
