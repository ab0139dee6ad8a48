/*
 * Styles the rows of the quantity list so that neighbours share one divider. A row draws its
 * bottom border, the first one adds a top border, and the selected row brings its own colours and
 * top border.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productQuantitySelectorSheetStyleCreator(theme: Theme) {
  const { divider, lists } = theme.getColors().elements;

  return StyleSheet.create({
    row: {
      paddingVertical: theme.getSpacing().x4,
      borderBottomWidth: 1,
      borderColor: divider.option1,
      backgroundColor: lists.default,
    },
    firstRow: { borderTopWidth: 1 },
    rowAboveSelected: { borderBottomWidth: 0 },
    selectedRow: {
      borderTopWidth: 1,
      borderColor: divider.option2,
      backgroundColor: lists.selected,
    },
    quantity: { ...theme.getFontPresets().bodyRM, textAlign: 'center' },
  });
}
