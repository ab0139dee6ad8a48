/*
 * Styles for a padded block of stacked content. The alignments differ only in side padding: left
 * and right swap `x5` and `x14`. The two entries without offset must follow `container` in a style
 * array to cancel its padding.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function listItemExpandedCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x4, x5, x8, x14 } = theme.getSpacing();

  return StyleSheet.create({
    container: {
      rowGap: x5,
      paddingTop: x4,
      paddingBottom: x8,
      backgroundColor: colors.background.option1,
    },
    centerAlignment: { paddingHorizontal: x5 },
    leftAlignment: { paddingStart: x14, paddingEnd: x5 },
    rightAlignment: { paddingStart: x5, paddingEnd: x14 },
    noTopOffset: { paddingTop: 0 },
    noBottomOffset: { paddingBottom: 0 },
  });
}
