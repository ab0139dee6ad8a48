import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function emptyProcessTemplateStylesCreator(theme: Theme) {
  const { x5 } = theme.getSpacing();

  return StyleSheet.create({
    content: { flexGrow: 1 },
    container: { flexGrow: 1, justifyContent: 'center', padding: x5 },
    // The space that a screen asks for above the card would push its button out of sight.
    short: { justifyContent: 'center', paddingTop: x5, paddingHorizontal: x5 },
  });
}
