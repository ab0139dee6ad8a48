/*
 * Styles the loyalty card and both of its bodies. One foreground colour is used for the texts and
 * the dots alike, so the card stays uniform on whichever background image is chosen.
 */
import { StyleSheet } from 'react-native';

import { leftToRight } from '@framework/platform/direction';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function ilvoCardStylesCreator(theme: Theme) {
  const { text } = theme.getColors();
  // Falls back to the general primaryOpt1 text colour for themes that define no colours for this
  // card.
  const color = text.ilvoLoyaltyCard?.primary ?? text.primaryOpt1;
  const presets = theme.getFontPresets();
  const { x1, x2, x3, x5, x6 } = theme.getSpacing();

  // The watermark is pushed past the corner by x6, and the card's hidden overflow trims it. The
  // dot's margin is half of what the line height leaves over: with a line height of 20 and x1 of 4
  // it is (20 - 4) / 2 = 8. Without a line height it comes to 0.
  return StyleSheet.create({
    card: {
      minHeight: 200,
      justifyContent: 'space-between',
      gap: x5,
      overflow: 'hidden',
      padding: x5,
      borderRadius: x3,
    },
    watermark: { position: 'absolute', end: -x6, bottom: -x6 },
    topRow: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      justifyContent: 'space-between',
      gap: x3,
    },
    holder: { flexShrink: 1, alignItems: 'flex-end', gap: x1 },
    // Groups of digits would change places in a right-to-left line.
    cardNumber: { ...presets.bodyRS, ...leftToRight, color },
    body: { gap: x2 },
    text: { ...presets.bodyRS, color },
    bold: { ...presets.bodyBS, color },
    points: { ...presets.bodyBM, fontSize: 32, lineHeight: 44, color },
    pointsWord: { ...presets.bodyRM, color },
    benefitsTitle: { marginTop: x2 },
    line: { flexDirection: 'row', alignItems: 'center', gap: x2 },
    benefit: { flex: 1 },
    benefitLine: { flexDirection: 'row', gap: x2 },
    // Beside the middle of the first line.
    dot: {
      marginTop: ((presets.bodyRS.lineHeight ?? x1) - x1) / 2,
      width: x1,
      height: x1,
      borderRadius: x1,
      backgroundColor: color,
    },
  });
}
