/*
 * Places the chips as an absolute overlay at the bottom start of their parent and lets touches
 * pass through to what lies beneath.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function chipsSetStylesCreator(theme: Theme) {
  const { x2, x3, x7 } = theme.getSpacing();

  return StyleSheet.create({
    container: {
      position: 'absolute',
      start: 0,
      maxWidth: '100%',
      alignItems: 'flex-start',
      pointerEvents: 'none',
    },
    normalSpacing: { bottom: x7 },
    smallSpacing: { bottom: x3 },
    subContainer: { marginTop: x2 },
  });
}
