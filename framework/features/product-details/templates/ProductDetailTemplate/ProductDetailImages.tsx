/*
 * Shows a product's pictures in a slider with rating chips, and opens them enlarged in an overlay.
 * The slider and the enlarged view read the same index, so the overlay opens at the picture that
 * was pressed. The slider's key changes with `isLoading`, which mounts it anew at each change, and
 * the index is reset in the same render.
 */
import { memo, useState, type ReactNode } from 'react';
import { View, useWindowDimensions } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { prepareProductRating } from '@framework/features/catalogue/model/cards';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import { useLocale } from '@framework/services/hooks';
import { Overlay } from '@framework/ui/atoms/Overlay';

interface ProductDetailImagesProps extends Pick<ProductDetailsModel, 'mediaItems' | 'chipsTags'> {
  isLoading: boolean;
  /**
   * Null, undefined and 0 all count as no rating and hide the chips.
   */
  rating?: number | null;
  /**
   * With pinching on, a press on a picture does not open the overlay, and the label that offers to
   * enlarge it is left out.
   */
  pinchToZoomEnabled: boolean;
  isSquareImage?: boolean;
}

export const ProductDetailImages = memo(function ProductDetailImages({
  mediaItems,
  chipsTags,
  isLoading,
  rating,
  pinchToZoomEnabled,
  isSquareImage,
}: ProductDetailImagesProps): ReactNode {
  const Slider = useMolecule('Slider');
  const RatingChips = useOrganism('ProductCardPDPRatingChips');
  const ZoomImages = useOrganism('ZoomImages');
  const styles = useTemplateStyles('productDetailStylesCreator');
  const { t } = useLocale();
  // The enlarged pictures get the window's height without the top inset, which the overlay uses as
  // padding: 800 with an inset of 50 leaves 750.
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // Each load starts again at the first picture, but does not close one that the shopper has enlarged.
  const [{ index, wasLoading }, setSeen] = useState({ index: 0, wasLoading: isLoading });
  // Sets state during render, so React renders again before it draws the children and the old
  // index is never shown with the new load. Storing the new `isLoading` makes the condition false
  // the next time; without that the renders would loop.
  if (wasLoading !== isLoading) setSeen({ index: 0, wasLoading: isLoading });
  const [isZoomOpen, setIsZoomOpen] = useState(false);
  const closeZoom = () => setIsZoomOpen(false);

  return (
    <View>
      <Slider
        key={String(isLoading)}
        testID="productImages"
        items={mediaItems}
        tags={chipsTags}
        activeDotIndex={index}
        setActiveDotIndex={(page) => setSeen({ index: page, wasLoading: isLoading })}
        pinchToZoomEnabled={pinchToZoomEnabled}
        isSquareImage={isSquareImage}
        loadFirstSlideImageOnPriority={false}
        imageLabel={pinchToZoomEnabled ? undefined : t('accessibility.enlarge')}
        onImagePress={() => setIsZoomOpen(!pinchToZoomEnabled)}
      />
      {!!rating && (
        <RatingChips
          testID="productCardPDPRatingChips"
          rating={prepareProductRating(rating)}
          labelCount={chipsTags?.length ?? 0}
        />
      )}
      {isZoomOpen && (
        <Overlay onRequestClose={closeZoom}>
          {/* On Android a modal is a window of its own, out of reach of the app's gesture root. */}
          <GestureHandlerRootView style={[styles.container, { paddingTop: top }]}>
            <ZoomImages
              images={mediaItems}
              activeDotIndex={index}
              height={height - top}
              hideZoomImages={closeZoom}
            />
          </GestureHandlerRootView>
        </Overlay>
      )}
    </View>
  );
});
