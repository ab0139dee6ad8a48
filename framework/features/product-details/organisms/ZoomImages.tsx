/*
 * Shows a set of pictures in a zoomable viewer with page dots beneath and an optional close button
 * above. The current index lives here and feeds both the viewer and the dots, so a swipe reported
 * by the viewer moves the dots as well.
 */
import { useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { ImageZoomViewer } from '@framework/ui/molecules/images/ImageZoomViewer';

export interface ZoomImagesProps {
  images: readonly string[];
  height: number;
  /** The picture that it opens at. */
  activeDotIndex?: number;
  hideZoomImages: () => void;
  showCloseIcon?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function ZoomImages({
  images,
  height,
  activeDotIndex = 0,
  hideZoomImages,
  showCloseIcon = true,
  containerStyle,
}: ZoomImagesProps): ReactNode {
  const ButtonIcon = useAtom('ButtonIcon');
  const PageControl = useAtom('PageControl');
  const styles = useOrganismStyles('zoomImagesStylesCreator');
  // The prop gives the starting picture alone. A later change of activeDotIndex does not move a
  // mounted viewer; it has to be mounted again to open elsewhere.
  const [index, setIndex] = useState(activeDotIndex);

  return (
    <View testID="zoomImages" style={[styles.container, containerStyle]}>
      <ImageZoomViewer
        testID="zoomImages"
        items={images}
        height={height}
        index={index}
        onChange={setIndex}
      />
      <PageControl items={images} activeDotIndex={index} />
      {showCloseIcon && (
        <ButtonIcon
          testID="zoomImages_close"
          icon="Cross"
          style={styles.close}
          onPress={hideZoomImages}
        />
      )}
    </View>
  );
}
