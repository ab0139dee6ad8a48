/*
 * Builds the styles that prices and their promotion lines share from the theme's colours, fonts
 * and spacing. Price lays several of them over each other, so a key may hold just the part that
 * differs.
 */
import { StyleSheet } from 'react-native';

import { LINK_AREA } from '@framework/core/constants/layout';

import type { Theme } from '../../theme/ThemeProvider';

/**
 * Each font preset is spread first, so the colour and decoration after it win over anything the
 * preset sets.
 */
export function priceStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  // Separates the two prices of a reduction when they stand in a row.
  const { x2 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flexWrap: 'wrap', columnGap: x2 },
    price: { ...presets.bodyRS, color: colors.text.price.default },
    priceBold: { ...presets.priceDefaultBS, color: colors.text.price.default },
    crossedPrice: {
      ...presets.priceBeforeDiscountRS,
      color: colors.text.price.beforeDiscount,
      textDecorationLine: 'line-through',
    },
    finalPrice: {
      ...presets.priceAfterDiscountBS,
      color: colors.text.price.afterDiscount,
      textTransform: 'uppercase',
    },
    discountedPrice: { color: colors.text.price.afterDiscount },
    textDisable: { color: colors.text.disabled },
    rowDirectionPrice: { flexDirection: 'row' },
    promoLine: LINK_AREA,
    promoLabel: { ...presets.footnoteRM, color: colors.text.promo },
    freeTextStyle: { textTransform: 'capitalize' },
  });
}
