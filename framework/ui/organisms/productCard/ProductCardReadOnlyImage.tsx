/*
 * Draws the picture of a product line and, for a selectable card, a checkbox in the same wrapper.
 * The product type decides which field holds the picture's address and how the picture is fitted.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';

import { isEGiftCardLine, type ReadOnlyProduct } from './ReadOnlyProduct';

interface ProductCardReadOnlyImageProps {
  product: ReadOnlyProduct;
  /**
   * False draws an empty checkbox and undefined draws none. The component keeps no state of its
   * own, so a tick appears once the parent passes a new value.
   */
  checked?: boolean;
  disabledCheckbox?: boolean;
  isSquareImage?: boolean;
  onChangeCheckbox: () => void;
}

export const ProductCardReadOnlyImage = memo(function ProductCardReadOnlyImage({
  product,
  checked,
  disabledCheckbox,
  isSquareImage,
  onChangeCheckbox,
}: ProductCardReadOnlyImageProps): ReactNode {
  const Checkbox = useAtom('Checkbox');
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useOrganismStyles('productCardReadOnlyStylesCreator');
  const isEGiftCard = isEGiftCardLine(product);
  // May be null or undefined, in which case the image source gets an undefined `uri`. An e-gift
  // card takes its picture from `value`, other products from `swatchImage`.
  const look = product.styleRelatedProductsItem;

  return (
    <View
      testID="shopping_cart_item_read_only_image"
      style={[
        isSquareImage ? styles.squareImageWrapper : styles.imageWrapper,
        isEGiftCard && styles.eGiftCardImageWrapper,
      ]}
    >
      <ImageContainer
        source={{ uri: isEGiftCard ? look?.value : look?.swatchImage }}
        resizeMode={isEGiftCard ? 'contain' : 'cover'}
      />
      {checked !== undefined && (
        <View style={styles.checkbox}>
          <Checkbox
            testID="shopping_cart_item_read_only_checkbox"
            accessibilityLabel={product.name}
            checked={checked}
            disabled={disabledCheckbox}
            onChange={onChangeCheckbox}
          />
        </View>
      )}
    </View>
  );
});
