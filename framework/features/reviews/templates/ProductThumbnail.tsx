/*
 * Draws a product image cropped to fill a fixed 36 by 48 box; a missing uri is passed on as
 * undefined.
 */
import type { ReactNode } from 'react';

import { useMolecule } from '@framework/core/registry';

/**
 * Kept outside the component so that each render passes the same style object.
 */
const SIZE = { width: 36, height: 48 };

export function ProductThumbnail({ uri }: { uri?: string }): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  return (
    <ImageContainer
      testID="image"
      source={{ uri }}
      resizeMode="cover"
      imageContainerStyles={SIZE}
    />
  );
}
