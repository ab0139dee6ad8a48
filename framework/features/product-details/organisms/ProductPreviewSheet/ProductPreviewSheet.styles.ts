import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productPreviewSheetStylesCreator(theme: Theme) {
  const { x4 } = theme.getSpacing();

  return StyleSheet.create({
    shrinking: { flexShrink: 1 },
    hidden: { display: 'none' },
    choices: { gap: x4, paddingBottom: x4 },
  });
}
