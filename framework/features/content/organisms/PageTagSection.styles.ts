/*
 * Lets the tags wrap onto new lines with an even gap. maxWidth keeps a long tag within the row
 * instead of running past its edge.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function pageTagSectionStylesCreator(theme: Theme) {
  const { x1, x2, x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    tags: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: x2,
      paddingHorizontal: x5,
      paddingTop: x1,
      paddingBottom: x6,
    },
    tag: { maxWidth: '100%' },
  });
}
