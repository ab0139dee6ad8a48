/*
 * Styles a stepper line of 12 by 2, with one colour style for each type that Line accepts.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const lineStylesCreator = (theme: Theme) => {
  const { stepper } = theme.getColors().elements;

  return StyleSheet.create({
    line: { width: 12, height: 2 },
    basicLine: { backgroundColor: stepper.lineDefault },
    activeLine: { backgroundColor: stepper.lineActive },
    filledLine: { backgroundColor: stepper.defaultStr },
  });
};
