/*
 * Styles for the payment row. `containerS` and `containerM` fix its height at 56 or 80, above the
 * minimum in `buttonContainer`, and `container` fills what the dividers leave of that height.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function listItemPaymentStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x1, x3, x5 } = theme.getSpacing();

  return StyleSheet.create({
    buttonContainer: { minHeight: 56, backgroundColor: colors.elements.lists.default },
    container: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: x5,
    },
    leftElementContainer: { marginEnd: x3 },
    containerS: { height: 56 },
    containerM: { height: 80 },
    paymentIconContainer: { marginHorizontal: x1 },
  });
}
