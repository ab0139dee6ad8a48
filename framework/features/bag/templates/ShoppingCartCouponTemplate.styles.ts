/*
 * Layout of the coupon screen, where the container fills the height and the content spaces its
 * children by `gap`.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function shoppingCartCouponTemplateStylesCreator(theme: Theme) {
  const { x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1 },
    content: { gap: x6, paddingHorizontal: x5, paddingVertical: x6 },
    title: theme.getFontPresets().bodyRS,
  });
}
