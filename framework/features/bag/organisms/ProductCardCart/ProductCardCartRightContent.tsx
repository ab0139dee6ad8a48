/*
 * Lays out the text side of the card: a heading with stock chip, collection labels, name and
 * remove button, then the price, then whatever footer the card passes as children. The stock
 * status drives the look: it selects the chip, and a sold-out line also gets greyed texts and a
 * disabled price.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

import { HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { UIStockStatuses } from '@framework/features/catalogue/model/enums';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ProductCardCartProps } from './types';

/**
 * Maps a stock status to its chip, where null stands for no chip. The text is a translation key
 * and the id becomes part of the testID. A new status needs an entry here, because the lookup has
 * no fallback.
 */
const CHIPS = {
  [UIStockStatuses.IN_STOCK]: null,
  [UIStockStatuses.OUT_OF_STOCK]: {
    type: 'informational-negative',
    text: 'shopping_cart.outOfStock',
    id: 'chipsNegative',
  },
  [UIStockStatuses.PARTIALLY_OUT_OF_STOCK]: {
    type: 'informational-warning',
    text: 'shopping_cart.partiallyOutOfStock',
    id: 'chipsWarning',
  },
} as const;

/**
 * Renders nothing for an item in stock: the lookup gives null, and the && passes that null on as
 * the result.
 */
function ProductCardCartChips({ product, testID }: ProductCardCartProps): ReactNode {
  const { t } = useLocale();
  const Chips = useAtom('Chips');
  const chip = CHIPS[product.stock.status];
  return (
    chip && <Chips testID={composeTestID(testID, chip.id)} type={chip.type} title={t(chip.text)} />
  );
}

/**
 * A free gift has no remove button, and Price is told of the gift through isFreeGiftProduct.
 */
export function ProductCardCartRightContent({
  product,
  onDeletePress,
  children,
  testID,
}: PropsWithChildren<ProductCardCartProps>): ReactNode {
  const { t } = useLocale();
  const ButtonIcon = useAtom('ButtonIcon');
  const CollectionLabels = useMolecule('CollectionLabels');
  const Price = useMolecule('Price');
  const styles = useOrganismStyles('productCardCartStylesCreator');

  const { amount, finalAmount, currency, promotions } = product.price;
  // A partially sold-out line does not count here. It gets the warning chip, but its name keeps
  // the normal colour and its price stays enabled.
  const isSoldOut = product.stock.status === UIStockStatuses.OUT_OF_STOCK;
  // Either the disabled text style or false, which React Native skips in a style array. It comes
  // after the name's own style so that its colour wins.
  const greyed = isSoldOut && styles.textDisable;

  return (
    <View testID={testID} style={styles.content}>
      <View style={styles.heading}>
        <View style={styles.titleArea}>
          <ProductCardCartChips product={product} testID={composeTestID(testID, 'chips')} />
          <CollectionLabels
            collectionLabels={product.collectionLabels}
            collectionLabelStyle={greyed}
          />
          <Text
            testID={composeTestID(testID, 'name')}
            role="link"
            numberOfLines={2}
            style={[styles.name, greyed]}
          >
            {product.name}
          </Text>
        </View>
        {!product.freeGift && (
          <ButtonIcon
            testID={composeTestID(testID, 'removeButton')}
            accessibilityLabel={t('button.remove')}
            icon="Trash"
            iconSize={24}
            hitSlop={HIT_SLOP_12}
            style={styles.removeButton}
            onPress={onDeletePress}
          />
        )}
      </View>
      <Price
        testID={composeTestID(testID, 'price')}
        price={amount}
        finalPrice={finalAmount}
        currency={currency}
        promotions={promotions}
        disabled={isSoldOut}
        isFreeGiftProduct={product.freeGift}
        rowDirection
        isFontWeightBold
      />
      {children}
    </View>
  );
}
