/*
 * Shows a text card with a button and, below it, the photos: one wide image if there is exactly
 * one, a carousel otherwise. Components and styles are looked up in the registry while rendering.
 * Both layouts report a press with the photo's id. They also share the ready callback, which the
 * carousel receives as a prop and the single photo ties to its own layout event.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { PagingProps } from '../hooks/blocks';
import { getPhotoLabel } from '../model/photos';
import type { PhotoFeedImage } from '../model/types';

interface PhotosProps {
  data: PhotoFeedImage[];
  onImagePress: (id: string) => void;
  /**
   * Spread over the carousel's own list settings. The single photo has nothing to page and ignores
   * them.
   */
  listProps?: PagingProps;
  carouselContentContainerStyle?: StyleProp<ViewStyle>;
  /** The block's position on its page, which `onComponentReady` reports. */
  index?: number;
  onComponentReady?: (index: number) => void;
  testID?: string;
}

export interface SocialProofCardProps extends PhotosProps {
  title: string;
  description: string;
  buttonText: string;
  onButtonPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Declared at module level so that the list gets the same component type on every render. An
 * inline function would be a new type each time, and React would remount the gaps.
 */
function Separator(): ReactNode {
  return <View style={useOrganismStyles('socialProofCardStylesCreator').separator} />;
}

function PhotoContentCarousel({
  data,
  onImagePress,
  listProps,
  testID,
  ...props
}: PhotosProps): ReactNode {
  const Carousel = useMolecule('Carousel');
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useOrganismStyles('socialProofCardStylesCreator');

  // The caller's `listProps` are spread last and can therefore replace the separator or the scroll
  // throttle. Keys are built from photo ids, so an id must not occur twice in `data`. Test ids
  // count from 1: the item at index 0 is `pressable1`.
  return (
    <Carousel
      testID={composeTestID(testID, 'photoContentCarousel')}
      items={data}
      index={props.index}
      onComponentReady={props.onComponentReady}
      containerStyle={props.carouselContentContainerStyle}
      shouldScrollToStart
      keyExtractor={({ id }) => `img-${id}`}
      listProps={{ ItemSeparatorComponent: Separator, scrollEventThrottle: 200, ...listProps }}
      renderItem={({ item, index }) => (
        <Pressable
          testID={composeTestID(testID, `pressable${index + 1}`)}
          role="button"
          aria-label={getPhotoLabel(item)}
          onPress={() => onImagePress(item.id)}
        >
          <ImageContainer
            testID={composeTestID(testID, `image${index + 1}`)}
            source={{ uri: item.imageUri }}
            style={styles.carouselImage}
          />
        </Pressable>
      )}
    />
  );
}

function SinglePhoto({
  photo,
  onImagePress,
  index = 0,
  onComponentReady,
  testID,
}: PhotosProps & { photo: PhotoFeedImage }): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useOrganismStyles('socialProofCardStylesCreator');
  // The callback takes a number, so a block without a position reports 0. The pressable below must
  // keep `onLayout`, as that is what the hook listens through.
  const { onLayout } = useOnComponentReady(() => onComponentReady?.(index));

  return (
    <Pressable
      testID={composeTestID(testID, 'pressable_image')}
      role="button"
      aria-label={getPhotoLabel(photo)}
      onLayout={onLayout}
      onPress={() => onImagePress(photo.id)}
    >
      <ImageContainer
        testID={composeTestID(testID, 'image')}
        source={{ uri: photo.imageUri }}
        style={styles.image}
      />
    </Pressable>
  );
}

/**
 * `memo` compares props by reference, so a render is skipped only while the caller passes the same
 * `data`, `listProps`, styles and handlers.
 */
export const SocialProofCard = memo(function SocialProofCard(
  props: SocialProofCardProps,
): ReactNode {
  const ContentCard = useOrganism('ContentCard');
  const styles = useOrganismStyles('socialProofCardStylesCreator');
  // Holds the photo itself when there is exactly one, and `false` for none or several. An empty
  // list thus goes to the carousel with no items.
  const onlyPhoto = props.data.length === 1 && props.data[0];

  return (
    <View testID={props.testID} style={[styles.wrapper, props.containerStyle]}>
      <ContentCard
        testID={composeTestID(props.testID, 'contentCard')}
        title={props.title}
        description={props.description}
        descriptionStyle={styles.description}
        secondaryButtonText={props.buttonText}
        onSecondaryButtonPress={props.onButtonPress}
        buttonContainerStyle={styles.buttonContainer}
        containerStyle={[styles.texts, props.textContainerStyle]}
      />
      {onlyPhoto ? (
        <SinglePhoto {...props} photo={onlyPhoto} />
      ) : (
        <PhotoContentCarousel {...props} />
      )}
    </View>
  );
});
