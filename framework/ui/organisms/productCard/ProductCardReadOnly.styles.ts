/*
 * Builds the style sheet for the read-only product card, a row with a fixed-width image and a
 * content column, from the theme's colours, font presets and spacing.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function productCardReadOnlyStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3, x4, x5 } = theme.getSpacing();

  // Both image boxes are 93 wide, so the content starts at the same place for either shape; 124
  // gives the tall one a ratio of 3 to 4. The content's flex of 1 takes the width that is left.
  // Offsets are given as start, not left, so they follow the layout direction.
  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      paddingHorizontal: x5,
      paddingVertical: x4,
      backgroundColor: colors.background.option1,
    },
    imageWrapper: { width: 93, height: 124 },
    squareImageWrapper: { width: 93, height: 93 },
    eGiftCardImageWrapper: { paddingHorizontal: x1, backgroundColor: colors.background.option1 },
    checkbox: { position: 'absolute', top: x2, start: x2 },
    content: { flex: 1, marginStart: x4 },
    collectionLabelsContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: x2,
      marginBottom: x1,
    },
    collectionLabel: { ...presets.footnoteRM, color: colors.text.collection },
    name: { ...presets.bodyRS, marginBottom: x1, color: colors.text.primary },
    productAttributes: { marginTop: x3, gap: x1 },
    cardPersonalisation: { ...presets.footnoteRM, color: colors.text.primary },
    callOutLabel: {
      ...presets.footnoteRM,
      textAlign: 'start',
      color: colors.productCardReadyOnly.callOutTitle,
    },
  });
}
