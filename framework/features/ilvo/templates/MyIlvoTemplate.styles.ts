/*
 * Builds the styles shared by the membership page and its info block from the theme's colours,
 * fonts and spacing.
 */
import { StyleSheet } from 'react-native';

import { leftToRight } from '@framework/platform/direction';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function myIlvoStylesCreator(theme: Theme) {
  const { text, background } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x4, x5 } = theme.getSpacing();

  // The info block moves up by x3 behind the card, and its top padding adds that x3 back. If x3
  // were 12 and x4 were 16, it would rise by 12 and pad by 28, leaving the text 16 below the card.
  // Changing one x3 without the other shifts the text.
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option1 },
    memberContainer: { backgroundColor: background.option2 },
    card: { padding: x5 },
    text: { ...presets.bodyRS, color: text.primary },
    bold: { ...presets.bodyBS, color: text.primary },
    // Tucked under the card's rounded edge.
    infoBlock: {
      zIndex: -1,
      gap: x2,
      marginTop: -x3,
      paddingTop: x3 + x4,
      paddingBottom: x4,
      paddingHorizontal: x5,
      borderBottomStartRadius: x3,
      borderBottomEndRadius: x3,
      backgroundColor: background.option1,
    },
    detail: { flexDirection: 'row', gap: x3 },
    detailTitle: { width: '34%' },
    detailValue: { flexShrink: 1, ...leftToRight },
    link: { alignSelf: 'flex-start' },
    page: { alignSelf: 'center' },
    information: { minHeight: 200, backgroundColor: background.option1 },
  });
}
