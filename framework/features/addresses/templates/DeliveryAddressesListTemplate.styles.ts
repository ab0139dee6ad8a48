/*
 * Builds the styles of the address list screen; the list takes the free height, and `switchRow` is
 * used by its rows.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function deliveryAddressesListTemplateStylesCreator(theme: Theme) {
  const { x4, x5, x8 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, paddingTop: x8 },
    list: { flex: 1 },
    switchRow: { paddingHorizontal: x5, paddingBottom: x4 },
  });
}
