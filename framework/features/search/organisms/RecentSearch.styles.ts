/*
 * Styles the rows of recent searches, in which a query may shrink to fit and its category follows
 * in a bolder, primary-coloured label.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const recentSearchStylesCreator = (theme: Theme) => {
  const { text } = theme.getColors();
  const presets = theme.getFontPresets();

  // The 60% counts from the parent's width: in a row 300 wide, a query with a category gets at
  // most 180.
  return StyleSheet.create({
    queryContainer: { flexShrink: 1, marginEnd: theme.getSpacing().x1 },
    // However long the query, there is room for its category.
    queryWithCategory: { maxWidth: '60%' },
    query: { ...presets.bodyRS, color: text.primary },
    title: { ...presets.bodyRS, color: text.secondary },
    titleLabel: { ...presets.bodyBS, marginStart: theme.getSpacing().x1, color: text.primary },
  });
};
