import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function gridStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option2 },
    contentContainer: { paddingHorizontal: x5, paddingBottom: x4 },
    columnWrapper: { justifyContent: 'space-between' },
    // The header spans the whole width, and its own blocks bring their insets.
    header: { marginHorizontal: -x5 },
    separator: { height: x4 },
  });
}
