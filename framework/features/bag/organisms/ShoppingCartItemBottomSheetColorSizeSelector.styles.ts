/*
 * Styles the sheet for choosing another colour and size. The container grows and shrinks with its
 * parent, so the choices can scroll while the button row stays in place.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function shoppingCartItemBottomSheetColorSizeSelectorStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  // The button row's automatic top margin takes up spare height and so pushes the row to the
  // bottom.
  const { x1, x2, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flexGrow: 1, flexShrink: 1, backgroundColor: colors.background.option1 },
    tabs: { marginBottom: x1 },
    choices: { gap: x4, paddingVertical: x4 },
    colourSelector: { paddingBottom: x2 },
    buttonRow: {
      marginTop: 'auto',
      paddingTop: x4,
      paddingHorizontal: x5,
      borderTopWidth: 1,
      borderColor: colors.elements.divider.option1,
    },
  });
}
