/*
 * Puts the Image atom in a clipping frame. Both style props and the round size go to the frame,
 * and the picture fills whatever size results.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import type { ImageProps } from '../../atoms/Image';

export interface ImageContainerProps extends Omit<ImageProps, 'style'> {
  /** Sizes the picture. Without a height here or on the frame, it fills its parent. */
  style?: StyleProp<ViewStyle>;
  imageContainerStyles?: StyleProp<ViewStyle>;
  withBorder?: boolean;
}

export const ImageContainer = memo(function ImageContainer({
  style,
  imageContainerStyles,
  roundImageSize,
  withBorder,
  ...image
}: ImageContainerProps): ReactNode {
  const Image = useAtom('Image');
  const styles = useMoleculeStyles('imageContainerStylesCreator');
  // A size of 40 gives a 40 by 40 frame with a radius of 20. Zero or a missing size gives false,
  // which adds no style.
  const round = !!roundImageSize && {
    width: roundImageSize,
    height: roundImageSize,
    borderRadius: roundImageSize / 2,
  };
  // Later entries win: the round size overrides `style`, which overrides `imageContainerStyles`.
  const box: ViewStyle | null | undefined = StyleSheet.flatten([
    imageContainerStyles,
    style,
    round,
  ]);
  // Flattening first makes values in nested style arrays visible here. A width alone does not
  // count as a size, so such a frame still grows.
  const isSized = box?.height !== undefined || box?.aspectRatio !== undefined;

  return (
    <View style={[styles.container, !isSized && styles.fill, withBorder && styles.border, box]}>
      <Image {...image} style={styles.image} />
    </View>
  );
});
