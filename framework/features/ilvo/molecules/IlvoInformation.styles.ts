/*
 * Builds the styles of `IlvoInformation` from the theme. Text and link share one colour, and the
 * row may wrap, so a link that does not fit moves to the next line.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function ilvoInformationStylesCreator(theme: Theme) {
  const color = theme.getColors().text.primary;
  const presets = theme.getFontPresets();
  const { x1, x2 } = theme.getSpacing();

  return StyleSheet.create({
    content: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      alignContent: 'center',
      justifyContent: 'flex-start',
      rowGap: x1,
      columnGap: x2,
    },
    text: { ...presets.bodyRS, flexShrink: 1, color },
    bold: presets.bodyBS,
    link: { color },
  });
}
