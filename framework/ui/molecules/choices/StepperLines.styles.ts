/*
 * Lays the short lines of a stepper in a centred row, where two half margins leave one `x1`
 * between neighbours.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function stepperLinesStylesCreator(theme: Theme) {
  const { x1 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    line: { width: 12, height: 2, marginHorizontal: x1 / 2 },
  });
}
