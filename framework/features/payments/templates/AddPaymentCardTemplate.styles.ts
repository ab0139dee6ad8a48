/*
 * Lays out the add-card page, with the form's padding taken from the theme's spacing scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function addPaymentCardTemplateStylesCreator(theme: Theme) {
  const { x5, x8 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1 },
    form: { paddingHorizontal: x5, paddingTop: x8 },
  });
}
