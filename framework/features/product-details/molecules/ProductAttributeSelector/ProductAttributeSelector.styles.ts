/*
 * Builds the styles of the attribute selector from the theme's colours, fonts and spacing. They
 * cover the title row, the scrolling list in its row and grid forms, the chips and tiles with
 * their states, and a hidden row that exists only to be measured.
 */
import { StyleSheet } from 'react-native';

import { SCREEN_HEIGHT } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * The component asks for these styles by this function's name, so the two must be renamed
 * together.
 */
export function productAttributeSelectorStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x5, x6, x8, x10, x15 } = theme.getSpacing();
  const { actionable } = colors.elements.chips;
  const { productAttribute } = colors.controls;

  // The container takes at most a third of the screen's height and longer grids scroll inside it.
  // The measuring row is absolute, so it takes no space, and its start and end equal the grid's
  // padding, so it is as wide as the room the grid has for its items. Using start and end also
  // keeps it right in right-to-left layouts. The overlay has the same margin as the image frame
  // and the swatch, so change these together.
  return StyleSheet.create({
    container: { width: '100%', maxHeight: SCREEN_HEIGHT / 3 },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: x3, paddingHorizontal: x5 },
    title: { ...presets.bodyRS, flex: 1 },
    name: presets.bodyBS,
    errorTitle: { color: colors.text.invalid },
    linkText: { textTransform: 'capitalize' },
    list: { flexGrow: 0 },
    listBelowTitle: { marginTop: x3 },
    row: { paddingHorizontal: x5 },
    grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: x5 },
    transparent: { opacity: 0 },
    measuringRow: {
      position: 'absolute',
      start: x5,
      end: x5,
      flexDirection: 'row',
      overflow: 'hidden',
      opacity: 0,
      pointerEvents: 'none',
    },
    chip: { backgroundColor: actionable.defaultFl },
    chipDisabled: { backgroundColor: actionable.disabledFl },
    tile: {
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: productAttribute.frameDefault,
      backgroundColor: actionable.defaultFl,
    },
    tileActive: { borderColor: productAttribute.frameSelected },
    tileFilled: { backgroundColor: actionable.selectedFl },
    tileRounded: { width: x10, height: x10, borderRadius: x6, overflow: 'hidden' },
    image: { width: x10, height: x15 },
    imageFrame: { margin: x1 },
    square: { width: x10, height: x10 },
    swatch: { width: x10, height: x10, margin: x1 },
    round: { width: x8, height: x8, margin: 0, borderRadius: x6, overflow: 'hidden' },
    overlay: {
      ...StyleSheet.absoluteFill,
      margin: x1,
      backgroundColor: productAttribute.notInStockOverlay,
    },
    overlayRounded: { borderRadius: x6 },
  });
}
