/*
 * Shows a product image with up to two smaller images laid over its lower edge: a round one at the
 * start and a framed one at the end. The small images are left out when their addresses are empty
 * or absent.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useMoleculeStyles } from '@framework/core/registry';
import type { ImageProps } from '@framework/ui/atoms/Image';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export interface ProductImageIlvoProps {
  /**
   * Selects the container style by name: S gives containerS, 194 high, and M gives containerM, 224
   * high. A new size needs a style with the matching name.
   */
  imageType?: 'M' | 'S';
  productImageUrl?: string;
  leftImageUrl?: string;
  rightImageUrl?: string;
  rightImageResizeMode?: ImageProps['resizeMode'];
  testID?: string;
}

export const ProductImageIlvo = memo(function ProductImageIlvo({
  imageType = 'M',
  productImageUrl,
  leftImageUrl,
  rightImageUrl,
  rightImageResizeMode = 'contain',
  testID,
}: ProductImageIlvoProps): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useMoleculeStyles('productImageIlvoStylesCreator');

  // The product image comes first so that the overlay is drawn on top of it. The frame has an
  // automatic start margin, which keeps it at the end of the row even when there is no left image.
  return (
    <View testID={testID} style={styles[`container${imageType}`]}>
      <ImageContainer
        testID={composeTestID(testID, 'imageContainer')}
        source={{ uri: productImageUrl }}
      />
      <View style={styles.overlay}>
        {!!leftImageUrl && (
          <ImageContainer
            testID={composeTestID(testID, 'circleImage')}
            source={{ uri: leftImageUrl }}
            roundImageSize={48}
          />
        )}
        {!!rightImageUrl && (
          <View style={styles.frame}>
            <ImageContainer
              testID={composeTestID(testID, 'rectangleImage')}
              source={{ uri: rightImageUrl }}
              resizeMode={rightImageResizeMode}
              style={styles.framedImage}
            />
          </View>
        )}
      </View>
    </View>
  );
});
