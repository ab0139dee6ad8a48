/*
 * Styles for the three looks of a category: a list row, a block with its title laid over the
 * image, and a bordered card. `blockHeight` and `blockImage` both use 112, so keep them equal if
 * the image is to match the block's height.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function listItemCategoryStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    categoryListItemHeight: { height: 72 },
    blockHeight: { height: 112 },
    blockContent: { flex: 1 },
    blockImage: { width: '100%', height: 112 },
    title: { ...presets.label, flexShrink: 1, paddingHorizontal: x3, color: colors.text.primary },
    titleBold: { ...presets.category, padding: x5, color: colors.text.title.category },
    blockTitleContainer: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
    cardContainer: { marginTop: x5, borderWidth: 1, borderColor: colors.elements.divider.option1 },
  });
}
