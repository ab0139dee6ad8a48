/*
 * Shows the picture of a bag line, with an overlay when the item is not in stock and a button that
 * moves the line to the favourites. Both are positioned absolutely over the picture, and the
 * button comes after the overlay, so it is drawn above it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { SoldOutOverlay } from '@framework/ui/atoms/product/SoldOutOverlay';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { isItemInStock } from '../../model/stock';
import type { ProductCardCartProps } from './types';

/**
 * The wrapper styles are applied in order, so the square variant overrides the normal height, and
 * the gift card variant adds a background.
 */
export function ProductCardCartImage({
  product,
  isSquareImage,
  onAddToFavoritesPress,
  testID,
}: ProductCardCartProps): ReactNode {
  const { t } = useLocale();
  const ButtonIcon = useAtom('ButtonIcon');
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useOrganismStyles('productCardCartStylesCreator');
  // A gift card image is fitted whole with 'contain', which can leave bare edges where the
  // wrapper's background shows; other images fill the area with 'cover' and may be cropped. Gift
  // cards and free gifts have no favourites button.
  const isGiftCard = product.productType === 'giftCard';

  // Identifies the line and the chosen variant for onAddToFavoritesPress, which receives the whole
  // product as its second argument.
  const codes = {
    itemId: product.itemId,
    styleCode: product.styleCode,
    productCode: product.currentProductCode,
    productVariantCode: product.currentProductVariantCode,
  };

  return (
    <View
      testID={testID}
      style={[
        styles.imageWrapper,
        isSquareImage && styles.squareImageWrapper,
        isGiftCard && styles.eGiftCardImageWrapper,
      ]}
    >
      <ImageContainer
        testID={composeTestID(testID, 'image')}
        source={{ uri: product.styleRelatedProductsItem.swatchImage }}
        resizeMode={isGiftCard ? 'contain' : 'cover'}
        style={styles.image}
      />
      {!isItemInStock(product) && <SoldOutOverlay style={styles.disabledFill} />}
      {!isGiftCard && !product.freeGift && (
        <ButtonIcon
          testID={composeTestID(testID, 'favoritesIcon')}
          accessibilityLabel={t('shopping_cart.moveToFavourites')}
          icon="Favourites"
          iconSize={16}
          hitSlop={HIT_SLOP_12}
          style={styles.favouritesButton}
          onPress={() => onAddToFavoritesPress?.(codes, product)}
        />
      )}
    </View>
  );
}
