/*
 * Shows a price in one of four forms, tested in this order: free gift, delivery cost, reduced
 * price with the earlier one crossed out, or a plain price. The amounts are turned into text
 * first, then the first matching form is drawn. Promotions follow the last two forms; gifts and
 * delivery costs return before them.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { Text } from '../../atoms/Text';
import { usePriceString } from '../../hooks/usePriceString';
import type { PricePromotion } from '../../hooks/usePromotionNavigation';
import { composeTestID } from '../../utils/composeTestID';
import { PricePromotions } from './PricePromotions';

export interface PriceProps {
  /** The price before a reduction. */
  price?: number;
  /**
   * The amount to pay. Without it nothing counts as reduced, and a delivery reads as free.
   */
  finalPrice?: number;
  currency?: string;
  rowDirection?: boolean;
  disabled?: boolean;
  /**
   * Applies to the plain and delivery forms; a reduced price or a free gift keeps its own look.
   */
  finalPriceStyles?: StyleProp<TextStyle>;
  isFontWeightBold?: boolean;
  promotions?: readonly PricePromotion[];
  isDeliveryPrice?: boolean;
  /**
   * Drawn before the amount, in the plain form alone.
   */
  priceAdditions?: ReactNode;
  /**
   * Takes precedence over isDeliveryPrice and over both amounts.
   */
  isFreeGiftProduct?: boolean;
  testID?: string;
}

/**
 * memo compares props shallowly, so a promotions array or style object built anew by the parent
 * causes another render.
 */
export const Price = memo(function Price({
  price,
  finalPrice,
  currency,
  rowDirection,
  disabled,
  finalPriceStyles,
  isFontWeightBold,
  promotions,
  isDeliveryPrice,
  priceAdditions,
  isFreeGiftProduct,
  testID = 'price',
}: PriceProps): ReactNode {
  const styles = useMoleculeStyles('priceStylesCreator');
  const { t } = useLocale();
  // Both texts are made even where one goes unused, because hooks must run in the same order at
  // each render and so cannot follow the early returns.
  const earlierText = usePriceString({ price, currency });
  const finalText = usePriceString({ price: finalPrice, currency });
  // Placed last in the style lists, so the disabled colour wins over the colours before it.
  const disabledStyle = disabled && styles.textDisable;
  const reducedStyle = [styles.finalPrice, styles.discountedPrice];

  if (isFreeGiftProduct) {
    return (
      <Text
        testID={composeTestID(testID, 'freeProduct')}
        style={[reducedStyle, styles.freeTextStyle, disabledStyle]}
      >
        {t('shopping_cart.free')}
      </Text>
    );
  }

  if (isDeliveryPrice) {
    return (
      <Text
        testID={composeTestID(testID, 'deliveryPrice')}
        style={[styles.price, finalPriceStyles, disabledStyle]}
      >
        {finalPrice ? finalText : t('secureCheckout.free').toUpperCase()}
      </Text>
    );
  }

  // 100 against 80 is a reduction, 60 against 80 is not. A missing final price counts as Infinity,
  // which no price exceeds, and a missing or zero price fails the first test.
  const isReduced = !!price && price > (finalPrice ?? Infinity);
  return (
    <>
      {isReduced ? (
        <View
          testID="price_layout"
          style={[styles.container, rowDirection && styles.rowDirectionPrice]}
        >
          <View testID="final_price">
            <Text
              testID={composeTestID(testID, 'finalPriceCurrency')}
              style={[reducedStyle, disabledStyle]}
            >
              {finalText}
            </Text>
          </View>
          <View testID="crossed_price" style={styles.rowDirectionPrice}>
            <Text
              testID={composeTestID(testID, 'finalPriceValue')}
              style={[styles.priceBold, styles.crossedPrice, disabledStyle]}
            >
              {earlierText}
            </Text>
          </View>
        </View>
      ) : (
        <View style={styles.rowDirectionPrice}>
          <Text
            testID={composeTestID(testID, 'changedPrice')}
            style={[
              isFontWeightBold ? styles.priceBold : styles.price,
              finalPriceStyles,
              disabledStyle,
            ]}
          >
            {priceAdditions}
            {finalText}
          </Text>
        </View>
      )}
      {!!promotions?.length && <PricePromotions promotions={promotions} disabled={disabled} />}
    </>
  );
});
