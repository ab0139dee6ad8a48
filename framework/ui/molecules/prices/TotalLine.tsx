/*
 * Draws one row of a price summary, with a title, an optional item count and extra text on one
 * side and the amount on the other. Props that the row doesn't name gather in `amount` and go on
 * to the `Price` molecule. While loading, a placeholder rectangle replaces the whole price block
 * and the title side stays as it is.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { Text } from '../../atoms/Text';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import type { PriceProps } from './Price';

export interface TotalLineProps extends Pick<
  PriceProps,
  'price' | 'currency' | 'isDeliveryPrice' | 'priceAdditions' | 'testID'
> {
  title?: string;
  currencyDescription?: string;
  totalText?: string;
  /**
   * Only 'primary' selects the primary title style; 'secondary' and a missing value both give the
   * secondary one.
   */
  type?: 'primary' | 'secondary';
  typePrice?: 'primary' | 'secondary' | 'discount';
  /**
   * Zero or missing hides the count. A count of 1 is looked up under `common.item`, and 3 under
   * `common.items`, with 3 passed as both `items` and `count`.
   */
  totalItems?: number;
  priceLoaderWidth?: number;
  isLoading?: boolean;
}

/**
 * Names the style for each `typePrice`. The `as const` keeps the values as literal types, so they
 * can index `styles` under type checking.
 */
const AMOUNT_STYLES = {
  primary: 'title',
  secondary: 'secondaryTitle',
  discount: 'discount',
} as const;

export const TotalLine = memo(function TotalLine({
  title,
  currencyDescription,
  totalText,
  type,
  typePrice,
  totalItems,
  priceLoaderWidth = 66,
  isLoading,
  testID = 'totalLine',
  ...amount
}: TotalLineProps): ReactNode {
  const RectangleLoader = useAtom('RectangleLoader');
  const Price = useMolecule('Price');
  const styles = useMoleculeStyles('totalLineStylesCreator');
  const { colors, spacing } = useTheme();
  const { t } = useLocale();
  // Stays undefined without a `typePrice`. The currency description and the final price share this
  // style, so both change together.
  const amountStyle = typePrice && styles[AMOUNT_STYLES[typePrice]];

  return (
    <View testID={testID} style={styles.container}>
      <View style={styles.titleBlock}>
        <Text
          testID={composeTestID(testID, 'title')}
          style={[
            type === 'primary' ? styles.title : styles.secondaryTitle,
            styles.shrinking,
            styles.marginRight,
          ]}
        >
          {title}
        </Text>
        {!!totalItems && (
          <Text
            testID={composeTestID(testID, 'totalItems')}
            numberOfLines={1}
            style={[styles.subtitle, styles.marginRight]}
          >
            {` (${t(totalItems === 1 ? 'common.item' : 'common.items', { items: totalItems, count: totalItems })})`}
          </Text>
        )}
        {!!totalText && (
          <Text
            testID={composeTestID(testID, 'totalText')}
            numberOfLines={3}
            style={[styles.totalText, styles.shrinking]}
          >
            {totalText}
          </Text>
        )}
      </View>
      {isLoading ? (
        <RectangleLoader
          height={spacing.x4}
          width={priceLoaderWidth}
          backgroundColor={colors.background.option3}
          foregroundColor={colors.background.option1}
        />
      ) : (
        <View style={styles.priceBlock}>
          {!!currencyDescription && (
            <Text
              testID={composeTestID(testID, 'currencyDescription')}
              style={[amountStyle, styles.marginRight]}
            >
              {currencyDescription}
            </Text>
          )}
          <Price
            {...amount}
            finalPrice={amount.price}
            finalPriceStyles={amountStyle}
            testID={composeTestID(testID, 'price')}
          />
        </View>
      )}
    </View>
  );
});
