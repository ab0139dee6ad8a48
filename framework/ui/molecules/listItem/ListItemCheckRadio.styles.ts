/*
 * Styles for the radio and checkbox row. `containerS` and `containerM` set minimum heights, 56 and
 * 80, so taller content can still stretch the row. On a wide screen the bottom element starts 55
 * in from the edge, on a narrow one at the same `x5` as the row.
 */
import { StyleSheet } from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';

import type { Theme } from '../../theme/ThemeProvider';

export function listItemRadioStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x1, x4, x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    wrapper: { backgroundColor: colors.background.option1 },
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: x5,
    },
    containerS: { minHeight: 56, paddingVertical: x1 },
    containerM: { minHeight: 80, paddingVertical: x1 },
    radioButtonContainer: { marginEnd: x4 },
    renderLeftContainer: { marginEnd: x4 },
    renderRightContainer: { justifyContent: 'center' },
    bottomElementContainer: {
      // A card's number needs the whole width of a narrow screen.
      paddingStart: IS_NARROW_SCREEN ? x5 : 55,
      paddingTop: x4,
      paddingEnd: x5,
      paddingBottom: x6,
    },
  });
}
