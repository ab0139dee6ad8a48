/*
 * Shows the photos of a post and tells the parent which one is in view. A single photo is drawn as
 * a plain image, and otherwise a snapping carousel turns its scroll offset into an index. The
 * parent holds that index, as nothing is stored here.
 */
import type { ReactNode } from 'react';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { getStartOffset } from '@framework/platform/scroll/offsets';
import type { ScrollEvent } from '@framework/platform/scroll/types';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { PhotoFeedImage } from '../model/types';

interface CarouselProps {
  data: PhotoFeedImage[];
  /**
   * Gets a zero-based index, and can get the same one several times during a swipe.
   */
  onActiveIndexChange: (index: number) => void;
  testID: string;
}

export function InstagramFeedExploringStyleCarousel({
  data,
  onActiveIndexChange,
  testID,
}: CarouselProps): ReactNode {
  const { isRTL } = useLocale();
  const Carousel = useMolecule('Carousel');
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useTemplateStyles('instagramFeedExploringStyleTemplateStylesCreator');

  // One photo leaves nothing to swipe, so onActiveIndexChange is not called in this case.
  if (data.length === 1) {
    return (
      <ImageContainer
        testID={composeTestID(testID, 'onlyOneImage')}
        source={{ uri: data[0]?.imageUri }}
        style={styles.onlyPhoto}
      />
    );
  }

  // The distance between two neighbouring photos is one width plus the margins on both sides, for
  // example 340 + 2 * 6 = 352.
  const snapToInterval = styles.photo.width + 2 * styles.photo.marginHorizontal;
  const onScroll = (event: ScrollEvent) => {
    // Rounding picks the nearest photo: with an interval of 352, an offset of 500 gives 1 and an
    // offset of 530 gives 2. The clamp below covers a bounce past either end, where -200 would
    // give -1.
    const index = Math.round(getStartOffset(event, isRTL) / snapToInterval);
    onActiveIndexChange(Math.min(Math.max(index, 0), data.length - 1));
  };

  // Throttled scroll events can miss the final position, so the same handler runs again when the
  // momentum ends. The position is part of the key, which keeps keys apart even if an id repeats.
  return (
    <Carousel
      testID={testID}
      items={data}
      keyExtractor={({ id }, index) => `${id}_${index}`}
      renderItem={({ item, index }) => (
        <ImageContainer
          testID={composeTestID(testID, `image${index + 1}`)}
          source={{ uri: item.imageUri }}
          style={styles.photo}
        />
      )}
      listProps={{
        snapToInterval,
        decelerationRate: 'fast',
        initialNumToRender: data.length,
        contentContainerStyle: styles.photos,
        scrollEventThrottle: 200,
        onScroll,
        onMomentumScrollEnd: onScroll,
      }}
    />
  );
}
