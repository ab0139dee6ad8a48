/*
 * Turns the theme's colours, font presets and spacing into the styles of the product's name,
 * colour, stock and price lines. Each text style spreads a preset first and sets `color` after it,
 * so the colour chosen here wins over one in the preset.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * The negative margin on `share` makes the button count for 12 points less height in the name row,
 * 6 above and 6 below, so a tall touch target stretches the row less.
 */
export function productDetailAttributesStylesCreator(theme: Theme) {
  const { text } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { gap: x1, paddingHorizontal: x5, paddingVertical: x3 },
    nameRow: { flexDirection: 'row', alignItems: 'flex-start', gap: x3 },
    names: { flex: 1, gap: x1 },
    share: { marginVertical: -6 },
    name: { ...presets.productDetailsCardProductName, color: text.primary },
    attributeName: { ...presets.bodyRS, color: text.secondary },
    outOfStock: { ...presets.bodyBM, color: text.invalid },
    priceRow: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      gap: x2,
    },
    prices: {
      // If the box were only as wide as its texts, a phone's rounding would wrap some of them.
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'baseline',
      columnGap: x2,
    },
    price: { ...presets.priceAfterDiscountBM, color: text.price.default },
    priceAfterDiscount: { ...presets.priceAfterDiscountBM, color: text.price.afterDiscount },
    priceBeforeDiscount: { ...presets.priceBeforeDiscountRS, color: text.price.beforeDiscount },
  });
}
