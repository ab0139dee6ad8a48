import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import { isSimpleProductType } from '@framework/features/catalogue/model/record';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CardPartProps, CardProduct } from './types';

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
  const lineColor = useTheme().colors.controls.productAttribute.notInStockCrossedOutLine;

  return (
    <View style={[styles.imageFrame, isSquareImage && styles.squareImageFrame]}>
      <ImageContainer
        testID={composeTestID(testID, 'image')}
        source={{ uri: pictureOf(product) }}
        style={styles.image}
      />
      {isSoldOut && (
        <View style={styles.soldOutOverlay}>
          <Svg width="100%" height="100%">
            <Line x1="0" y1="100%" x2="100%" y2="0" stroke={lineColor} strokeWidth={2} />
          </Svg>
        </View>
      )}
    </View>
  );
}
