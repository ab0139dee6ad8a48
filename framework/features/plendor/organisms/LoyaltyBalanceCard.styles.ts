/*
 * Styles the loyalty card: a member line, the large points total, a summary with a highlighted
 * part and a progress row. Nearly all its colours come from the `loyaltyCard` groups of the theme,
 * apart from the accent of the plus tier.
 */
import { StyleSheet } from 'react-native';

import { leftToRight } from '@framework/platform/direction';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function loyaltyBalanceCardStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3, x5 } = theme.getSpacing();

  // `plusTier` holds only a colour and is laid over `tier`. `atEnd` takes the free width, so the
  // member id stays at the end even when no tier is shown. The fixed height of `progress` equals
  // the size of the star icon, which keeps the row equally tall with a star, a dot or nothing
  // after the bar.
  return StyleSheet.create({
    card: { gap: x2, padding: x5, backgroundColor: colors.elements.loyaltyCard.background },
    member: { flexDirection: 'row', alignItems: 'center', gap: x3 },
    atEnd: { flex: 1, alignItems: 'flex-end' },
    tier: { ...presets.bodyBXS, color: colors.text.loyaltyCard.primary },
    plusTier: { color: colors.text.accent },
    // Keeps the groups of digits in their order in Arabic.
    memberId: {
      ...presets.bodyRXS,
      ...leftToRight,
      color: colors.text.loyaltyCard.secondary,
    },
    points: {
      ...presets.h1,
      ...presets.loyaltyCardPointsBM,
      color: colors.text.loyaltyCard.points,
    },
    summary: { ...presets.bodyRS, color: colors.text.loyaltyCard.secondary },
    highlight: { ...presets.bodyBS, color: colors.text.loyaltyCard.primary },
    progress: { flexDirection: 'row', alignItems: 'center', height: 18 },
    bar: { flex: 1 },
    dot: {
      width: x2,
      height: x2,
      borderRadius: x1,
      backgroundColor: colors.elements.loyaltyCard.progressBarEmpty,
    },
  });
}
