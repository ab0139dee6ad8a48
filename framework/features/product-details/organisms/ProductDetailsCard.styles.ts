import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productDetailsCardStylesCreator(theme: Theme) {
  const { background } = theme.getColors();

  return StyleSheet.create({
    backgroundColor1: { backgroundColor: background.option1 },
    backgroundColor2: { backgroundColor: background.option2 },
  });
}
