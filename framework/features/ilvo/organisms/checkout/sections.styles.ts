/*
 * Styles both checkout sections from a single sheet. Each section looks up a creator under its own
 * name, hence the two exports, but both call loyaltySection, so an edit there changes both.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

function loyaltySection(theme: Theme) {
  const { background, elements } = theme.getColors();
  const { x2, x4, x5, x14 } = theme.getSpacing();
  const borderColor = elements.divider.option1;
  // Without the const assertion, height would widen to string, which the style types do not
  // accept.
  const row = { height: 'auto', minHeight: x14, paddingVertical: x4 } as const;

  return StyleSheet.create({
    container: { borderBottomWidth: 1, borderColor, backgroundColor: background.option1 },
    programme: row,
    regularTitle: theme.getFontPresets().bodyRS,
    points: { gap: x4, paddingStart: x14, paddingEnd: x5, paddingBottom: x5 },
    balance: { height: 'auto', paddingHorizontal: 0 },
    redeem: { ...row, paddingHorizontal: x4, borderWidth: 1, borderColor },
    remove: { alignItems: 'flex-start', marginTop: x2 },
  });
}

/**
 * Derived from the sheet, so PointsRows fails to compile if a style it uses is removed.
 */
export type LoyaltySectionStyles = ReturnType<typeof loyaltySection>;

export const secureCheckoutIlvoLoyaltySectionStyleCreator = (theme: Theme) => loyaltySection(theme);
export const secureCheckoutEnrollIlvoLoyaltySectionStyleCreator = (theme: Theme) =>
  loyaltySection(theme);
