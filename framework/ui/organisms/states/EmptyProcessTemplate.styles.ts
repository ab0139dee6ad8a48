import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function emptyProcessTemplateStylesCreator(theme: Theme) {
  const { x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flexGrow: 1, justifyContent: 'center', padding: x5 },
  });
}
