/*
 * Lays pictures out in a horizontal strip, with a slide width worked out from the window width,
 * the gap and the chosen size. A slide reports its own press and the press of its icon button
 * separately, both by index.
 */
import type { ReactNode } from 'react';
import { Pressable, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';

import { HIT_SLOP_12, PRESS_AREA } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { ScrollList } from '@framework/platform/scroll/ScrollList';

import type { IconName } from '../../theme/iconNames';
import { composeTestID } from '../../utils/composeTestID';

/**
 * Number of whole slides that fit across the window for each size, so a larger size means fewer
 * slides.
 */
export const imageCarouselSlidesPerScreenMap = { S: 4, M: 3, L: 2, XL: 1 };

export interface ImageCarouselProps {
  size: keyof typeof imageCarouselSlidesPerScreenMap;
  /**
   * Each URI is also the list key, so the URIs must be distinct.
   */
  items: readonly string[];
  onItemPress?: (index: number) => void;
  onItemIconPress?: (index: number) => void;
  /**
   * The icon button appears only when both this and `onItemIconPress` are given.
   */
  itemIconName?: IconName;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Share of a slide's width left over after the whole slides. The next gap and the start of the
 * next slide fill it.
 */
const NEXT_SLIDE_SHARE = 0.3;

/**
 * Uses the same separator width that the slide width is computed from, so the drawn gaps match
 * that sum.
 */
function SlideGap(): ReactNode {
  return <View style={useMoleculeStyles('imageCarouselStylesCreator').separator} />;
}

export function ImageCarousel({
  size,
  items,
  onItemPress,
  onItemIconPress,
  itemIconName,
  style,
  testID,
}: ImageCarouselProps): ReactNode {
  const ButtonIcon = useAtom('ButtonIcon');
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useMoleculeStyles('imageCarouselStylesCreator');
  const { width: windowWidth } = useWindowDimensions();
  const label = useLocale().t('accessibility.enlarge');
  const slides = imageCarouselSlidesPerScreenMap[size];
  // With a window of 468, a gap of 8 and size L, this is (468 - 8) / 2.3 = 200. Two slides and
  // their gap take 408, and the last 60 hold another gap and 52 of the third slide.
  const width = (windowWidth - styles.separator.width * (slides - 1)) / (slides + NEXT_SLIDE_SHARE);

  // A slide gets the button role and label only when `onItemPress` is given. The first picture
  // loads at high priority because it is in view at the start.
  function renderSlide({ item, index }: { item: string; index: number }) {
    const slideTestID = composeTestID(testID, `slide${index + 1}`);
    return (
      <Pressable
        {...(onItemPress ? { role: 'button', 'aria-label': label } : PRESS_AREA)}
        testID={slideTestID}
        onPress={() => onItemPress?.(index)}
      >
        <ImageContainer
          testID={composeTestID(slideTestID, 'image')}
          source={{ uri: item, priority: index === 0 ? 'high' : 'normal' }}
          resizeMode="cover"
          imageContainerStyles={[styles.image, { width }]}
        />
        {itemIconName && onItemIconPress && (
          <ButtonIcon
            testID={composeTestID(slideTestID, 'buttonIcon')}
            icon={itemIconName}
            hitSlop={HIT_SLOP_12}
            style={styles.buttonIcon}
            onPress={() => onItemIconPress(index)}
          />
        )}
      </Pressable>
    );
  }

  // Scrolling is off for a single picture. The first render asks for one slide more than fits, to
  // cover the one that is partly in view.
  return (
    <ScrollList
      testID={testID}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEnabled={items.length > 1}
      data={items}
      renderItem={renderSlide}
      keyExtractor={(uri) => uri}
      initialNumToRender={slides + 1}
      ItemSeparatorComponent={SlideGap}
      contentContainerStyle={style}
    />
  );
}
