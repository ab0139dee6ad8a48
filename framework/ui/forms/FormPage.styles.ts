/*
 * Builds a form page's styles from the theme; the exported type follows the result, so a new style
 * needs no second declaration.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../theme/ThemeProvider';

export function createFormPageStyles(theme: Theme) {
  const { x5, x6 } = theme.getSpacing();
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: theme.getColors().background.option2 },
    page: { flex: 1 },
    content: { gap: x5, paddingHorizontal: x5, paddingVertical: x6 },
  });
}

export type FormPageStyles = ReturnType<typeof createFormPageStyles>;
