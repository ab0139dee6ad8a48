import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function categoriesListStylesCreator(theme: Theme) {
  const { x2 } = theme.getSpacing();

  return StyleSheet.create({
    row: { flexDirection: 'row', gap: x2 },
    item: { flex: 1 },
    // A row's insets would leave a narrow tile too little room for its words.
    tile: { paddingHorizontal: 0 },
    tileTitle: { paddingHorizontal: x2 },
  });
}
