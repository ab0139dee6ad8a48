/*
 * Styles the country list: a background for the selected row and a larger size for the flag.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const countryCodeSelectorListStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    selected: { backgroundColor: theme.getColors().elements.lists.selected },
    flag: { fontSize: 22, lineHeight: 28 },
  });
