/*
 * Styles a row of chips that can grow to fill its parent, spaced by `x2` for action chips and `x5`
 * for image chips.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function filtersListStylesCreator(theme: Theme) {
  const { x2, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flexGrow: 1 },
    contentContainer: { flexGrow: 1 },
    categoryItemContainerAction: { marginEnd: x2 },
    categoryItemContainerImage: { marginEnd: x5 },
  });
}
