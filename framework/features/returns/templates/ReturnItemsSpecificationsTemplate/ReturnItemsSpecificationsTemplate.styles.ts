import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function returnItemsSpecificationsStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x3, x4, x5, x10 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option2 },
    title: { backgroundColor: colors.background.option1 },
    card: { marginBottom: x3, backgroundColor: colors.background.option1 },
    item: { paddingEnd: x10 },
    trash: {
      position: 'absolute',
      top: x4,
      end: x4,
      width: x10,
      height: x10,
      borderRadius: x5,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background.option2,
    },
    reasons: { flexShrink: 1, minHeight: 160 },
    reasonsError: { height: 420 },
    selectedReason: { backgroundColor: colors.elements.lists.selected },
  });
}
