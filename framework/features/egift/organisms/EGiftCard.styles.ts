/*
 * Builds the styles that both faces of the eGift card share, from the theme's colours, fonts and
 * spacing. The card gets a least height from the screen width rather than a fixed one, and its
 * bottom row may wrap, so longer texts push it taller.
 */
import { StyleSheet } from 'react-native';

import { SCREEN_WIDTH } from '@framework/core/constants/layout';
import { leftToRight } from '@framework/platform/direction';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function eGiftCardStylesCreator(theme: Theme) {
  const { elements, text } = theme.getColors();
  const presets = theme.getFontPresets();
  // `x5` is taken off the screen width twice before the division. Were it 20 on a screen 390 wide,
  // the least height would be 350 / 1.76, about 199.
  const { x1, x2, x3, x5, x6 } = theme.getSpacing();
  // The components read this colour back from `styles.title.color` to tint the logo, so `title`
  // must keep a colour.
  const color = text.eGiftCard.primary;

  return StyleSheet.create({
    card: {
      width: '100%',
      // The shape of a card, which grows with large texts.
      minHeight: (SCREEN_WIDTH - 2 * x5) / 1.76,
      justifyContent: 'space-between',
      gap: x3,
      padding: x6,
      borderRadius: x3,
      backgroundColor: elements.eGiftCard.background,
    },
    logoFace: { alignItems: 'center', justifyContent: 'center' },
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    bottomRow: { flexWrap: 'wrap', columnGap: x2, rowGap: x1, alignItems: 'flex-end' },
    block: { flexShrink: 1, alignItems: 'flex-start', gap: x1 },
    endBlock: { alignItems: 'flex-end', marginStart: 'auto' },
    title: { ...presets.h1, color },
    titleRTL: { ...presets.h3, color },
    // Groups of digits would change places in a right-to-left line.
    number: { ...presets.bodyRS, ...leftToRight, color },
    label: { ...presets.footnoteRM, color: text.eGiftCard.secondary },
    amount: { ...presets.h3, color },
  });
}
