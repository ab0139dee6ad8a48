import { StyleSheet } from 'react-native';

import { leftToRight } from '@framework/platform/direction';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function eGiftCardStylesCreator(theme: Theme) {
  const { elements, text } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x6 } = theme.getSpacing();
  const color = text.eGiftCard.primary;

  return StyleSheet.create({
    card: {
      width: '100%',
      aspectRatio: 1.76,
      justifyContent: 'space-between',
      padding: x6,
      borderRadius: x3,
      backgroundColor: elements.eGiftCard.background,
    },
    logoFace: { alignItems: 'center', justifyContent: 'center' },
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    bottomRow: { alignItems: 'flex-end' },
    block: { flexShrink: 1, alignItems: 'flex-start', gap: x1 },
    endBlock: { alignItems: 'flex-end' },
    title: { ...presets.h1, color },
    titleRTL: { ...presets.h3, color },
    // Groups of digits would change places in a right-to-left line.
    number: { ...presets.bodyRS, ...leftToRight, color },
    label: { ...presets.footnoteRM, color: text.eGiftCard.secondary },
    amount: { ...presets.h3, color },
  });
}
