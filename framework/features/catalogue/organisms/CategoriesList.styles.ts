import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const categoriesListStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: theme.getSpacing().x2 },
    item: { flex: 1 },
  });
