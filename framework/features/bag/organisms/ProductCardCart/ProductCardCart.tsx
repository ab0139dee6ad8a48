/*
 * Draws one line of the shopping bag as a pressable card, with the image on one side and the texts
 * and controls on the other. All props are handed down to the image, the right content and the
 * footer, each of which picks what it needs. The footer goes in as a child of the right content,
 * which places it below the price.
 */
import { memo, type ReactNode } from 'react';
import { Pressable } from 'react-native';

import { CARD_AREA } from '@framework/core/constants/layout';
import { useOrganismStyles } from '@framework/core/registry';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { ProductCardCartCardFooter, ProductCardCartFooter } from './footers';
import { ProductCardCartImage } from './ProductCardCartImage';
import { ProductCardCartRightContent } from './ProductCardCartRightContent';
import type { ProductCardCartProps } from './types';

export const ProductCardCart = memo(function ProductCardCart(
  props: ProductCardCartProps,
): ReactNode {
  // The spread props carry this testID too, so the children get their own testID after the spread;
  // set before it, the card's value would win.
  const { product, testID = 'productCardCart' } = props;
  const styles = useOrganismStyles('productCardCartStylesCreator');
  const cardID = composeTestID(testID, String(product.itemId));
  // Gift cards show a recipient and a design instead of colour, size and stock, so they get a
  // footer of their own.
  const Footer =
    product.productType === 'giftCard' ? ProductCardCartCardFooter : ProductCardCartFooter;

  // Without onCardPress a press does nothing.
  const open = () =>
    props.onCardPress?.({
      sku: product.currentProductCode,
      styleCode: product.styleCode,
      variantCode: product.currentProductVariantCode,
    });

  return (
    <Pressable {...CARD_AREA} testID={cardID} style={styles.container} onPress={open}>
      <ProductCardCartImage {...props} testID={composeTestID(cardID, 'cardImage')} />
      <ProductCardCartRightContent {...props} testID={composeTestID(cardID, 'rightContent')}>
        <Footer {...props} testID={composeTestID(cardID, 'footer')} />
      </ProductCardCartRightContent>
    </Pressable>
  );
});
