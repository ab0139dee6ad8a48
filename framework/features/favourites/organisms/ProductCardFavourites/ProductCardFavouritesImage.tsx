/*
 * Shows the picture of a favourite in a portrait or square frame, and covers it with an overlay
 * when the product is sold out.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import { isSimpleProductType } from '@framework/features/catalogue/model/record';
import { SoldOutOverlay } from '@framework/ui/atoms/product/SoldOutOverlay';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CardPartProps, CardProduct } from './types';

/**
 * A simple product uses its first media item. Without one, and for other types, the picture is the
 * swatch of the related style whose code equals the current product's. When none matches, the
 * result is undefined and so is the image's `uri`.
 */
const pictureOf = ({
  productType,
  mediaItems,
  styleRelatedProductsItems,
  currentProductCode,
}: CardProduct) =>
  (isSimpleProductType(productType) && mediaItems[0]) ||
  styleRelatedProductsItems.find(({ productCode }) => productCode === currentProductCode)
    ?.swatchImage;

export function ProductCardFavouritesImage({
  product,
  isSoldOut,
  isSquareImage,
  testID,
}: CardPartProps & { isSquareImage: boolean }): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useOrganismStyles('productCardFavouritesStylesCreator');

  // The overlay follows the image so that it is drawn on top.
  return (
    <View style={[styles.imageFrame, isSquareImage && styles.squareImageFrame]}>
      <ImageContainer
        testID={composeTestID(testID, 'image')}
        source={{ uri: pictureOf(product) }}
        style={styles.image}
      />
      {isSoldOut && <SoldOutOverlay style={styles.soldOutOverlay} />}
    </View>
  );
}
