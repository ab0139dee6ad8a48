/*
 * Builds the styles of a list's rows, texts and markers, with a normal and a small variant of each
 * marker that has a fixed size.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function textListStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1 } = theme.getSpacing();

  // The margins give the markers of one text size nearly the same width, so texts start at about
  // the same place: a normal dot takes 10 + 4 + 10 = 24 and a normal icon 3 + 13 + 7 = 23, against
  // 19 and 20 for the small ones.
  return StyleSheet.create({
    container: { width: '100%' },
    row: { flexDirection: 'row', alignItems: 'flex-start' },
    text: { flex: 1, marginStart: x1, color: colors.text.primary },
    normalText: presets.bodyRM,
    smallText: presets.bodyRS,
    icon: { marginTop: 2, marginStart: 3 },
    normalIcon: { marginEnd: 7 },
    smallIcon: { marginEnd: 6 },
    dot: { borderRadius: 2, backgroundColor: colors.text.primary },
    normalDot: { width: 4, height: 4, margin: 10 },
    smallDot: { width: 3, height: 3, margin: 8 },
    number: { minWidth: 20, paddingStart: 2, paddingEnd: 1, textAlign: 'end' },
  });
}
