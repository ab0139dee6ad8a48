/*
 * Draws one product line for display: picture, collection labels, name, price, promotions and
 * attributes. A single `press` handler, which passes the whole product to `onPress`, serves both
 * the card and the checkbox inside the picture. `checked` decides the mode: undefined gives a
 * plain card that may act as a link, while true or false gives a selectable one. The card's test
 * ID is built once from the product code and handed to the price and the attributes, which extend
 * it with their own parts.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { CARD_AREA, PRESS_AREA } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';

import { Text } from '../../atoms/Text';
import { composeTestID } from '../../utils/composeTestID';
import { memoGeneric } from '../../utils/memoGeneric';
import { ProductCardReadOnlyAttributes } from './ProductCardReadOnlyAttributes';
import { ProductCardReadOnlyImage } from './ProductCardReadOnlyImage';
import type { ReadOnlyProduct } from './ReadOnlyProduct';

export interface ProductCardReadOnlyProps<Product extends ReadOnlyProduct> {
  product: Product;
  /** Called by the card and by its checkbox. */
  onPress?: (product: Product) => void;
  /** Without it there is no checkbox. */
  checked?: boolean;
  disabledCheckbox?: boolean;
  /**
   * Takes away the card's own press. The checkbox doesn't look at it and follows
   * `disabledCheckbox`, so a selectable card that must not react at all needs both flags.
   */
  disabled?: boolean;
  showCalloutMessage?: boolean;
  isSquareImage?: boolean;
  testID?: string;
}

export const ProductCardReadOnly = memoGeneric(function ProductCardReadOnly<
  Product extends ReadOnlyProduct,
>({
  product,
  onPress,
  checked,
  disabledCheckbox,
  disabled,
  showCalloutMessage,
  isSquareImage,
  testID = 'productCardReadOnly',
}: ProductCardReadOnlyProps<Product>): ReactNode {
  const ProductPromotions = useAtom('ProductPromotions');
  const Price = useMolecule('Price');
  const styles = useOrganismStyles('productCardReadOnlyStylesCreator');
  // `price` is spread into `Price` first, so the currency and the price promotions go along, and
  // then `amount` and `finalAmount` are passed again as `price` and `finalPrice`.
  const { price, collectionLabels, promotions } = product;
  const cardTestID = composeTestID(testID, product.currentProductCode ?? '');
  const press = () => onPress?.(product);
  // The comparison is with undefined because `checked={false}` still means a checkbox, and then
  // the card is not a link. The flag picks the props spread into the Pressable and gives the name
  // its link role, so both stay in step.
  const isLink = !!onPress && !disabled && checked === undefined;

  return (
    // Not `disabled`, which would tell a screen reader that the checkbox inside is disabled too.
    <Pressable
      {...(isLink ? CARD_AREA : PRESS_AREA)}
      testID={cardTestID}
      style={styles.container}
      onPress={disabled ? undefined : press}
    >
      <ProductCardReadOnlyImage
        product={product}
        checked={checked}
        disabledCheckbox={disabledCheckbox}
        isSquareImage={isSquareImage}
        onChangeCheckbox={press}
      />
      <View style={styles.content}>
        {!!collectionLabels?.length && (
          <View style={styles.collectionLabelsContainer}>
            {collectionLabels.map((label) => (
              <Text key={label} style={styles.collectionLabel}>
                {decodeHTMLEntities(label)}
              </Text>
            ))}
          </View>
        )}
        <Text
          testID="shopping_cart_item_read_only_name"
          role={isLink ? 'link' : undefined}
          numberOfLines={2}
          style={styles.name}
        >
          {product.name}
        </Text>
        <Price
          {...price}
          price={price.amount}
          finalPrice={price.finalAmount}
          rowDirection
          isFontWeightBold
          isFreeGiftProduct={product.freeGift}
          testID={composeTestID(cardTestID, 'price')}
        />
        {!!promotions?.length && <ProductPromotions promotions={promotions} />}
        <ProductCardReadOnlyAttributes
          product={product}
          showCalloutMessage={showCalloutMessage}
          testID={cardTestID}
        />
      </View>
    </Pressable>
  );
});
