/*
 * Shows pictures one screen-wide page at a time, with page dots and tag chips on top. The parent
 * holds the active page: scrolling reports it through `setActiveDotIndex`, and `activeDotIndex`
 * comes back to drive the dots, the zoom viewer and the slide handed to ZoomableView. The pictures
 * come as a plain list, as that list inside ZoomableView, or as ImageZoomViewer. The plain list
 * does not follow `activeDotIndex`; it just reports where it is.
 */
import type { ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PDP_CAROUSEL_HEIGHT, SCREEN_WIDTH, PRESS_AREA } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { getPageIndex } from '@framework/platform/scroll/offsets';
import { ScrollList } from '@framework/platform/scroll/ScrollList';
import type { ScrollEvent } from '@framework/platform/scroll/types';
import { useLocale } from '@framework/services/hooks';

import { composeTestID } from '../../utils/composeTestID';
import { ImageZoomViewer } from './ImageZoomViewer';

/**
 * The slider needs just the number of swatches, so their shape is left open and any product type
 * that has them fits.
 */
interface Swatched {
  swatches?: readonly unknown[] | null;
}

export interface SliderProps<Product extends Swatched = Swatched> {
  /**
   * The list keys are built from these URIs, so they must be distinct.
   */
  items: readonly string[];
  activeDotIndex?: number;
  /**
   * The list may call this repeatedly with the same page, since it reports on scroll events and
   * not on page changes. Handlers must cope with repeats.
   */
  setActiveDotIndex?: (page: number) => void;
  onImagePress?: () => void;
  /** What a press does. Screen readers skip the pictures without it, as on a card, whose name is a link too. */
  imageLabel?: string;
  tags?: readonly string[];
  /** Shows the zoom viewer in place of the slider, unless `pinchToZoomEnabled`. */
  isZoomEnabled?: boolean;
  pinchToZoomEnabled?: boolean;
  /** Sizes the slider and each of its slides. */
  style?: StyleProp<ViewStyle>;
  showPageControl?: boolean;
  product?: Product;
  /**
   * Called when a drag ends, whether or not the page changed, and only for a product with at least
   * two swatches.
   */
  onSwipeSwatchImage?: (product: Product) => void;
  /**
   * The first slide has high priority either way. True lowers the other slides to low, and false
   * gives them high priority as well.
   */
  loadFirstSlideImageOnPriority?: boolean;
  isSquareImage?: boolean;
  testID?: string;
}

export function Slider<Product extends Swatched>({
  items,
  activeDotIndex = 0,
  setActiveDotIndex,
  onImagePress,
  imageLabel,
  tags,
  isZoomEnabled,
  pinchToZoomEnabled,
  style,
  showPageControl = true,
  product,
  onSwipeSwatchImage,
  loadFirstSlideImageOnPriority = true,
  isSquareImage,
  testID,
}: SliderProps<Product>): ReactNode {
  const PageControl = useAtom('PageControl');
  const ZoomableView = useAtom('ZoomableView');
  const ChipsSet = useMolecule('ChipsSet');
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useMoleculeStyles('sliderStylesCreator');
  const { isRTL } = useLocale();
  const { top } = useSafeAreaInsets();
  // A custom `style` replaces this height on the slider and its slides, but both zoom views still
  // receive it.
  const height = isSquareImage ? SCREEN_WIDTH : PDP_CAROUSEL_HEIGHT;
  // A given `style` replaces the default size instead of adding to it. Otherwise the square entry
  // comes last, overriding the height and keeping the full width.
  const size = style ?? [styles.wrapper, isSquareImage && styles.squareWrapper];

  // Also called outside the list for the active slide, where the index may lie past the end of
  // `items`; hence `item` can be undefined.
  const renderSlide = ({ item, index }: { item: string | undefined; index: number }) => (
    <Pressable
      {...(imageLabel ? { role: 'button', 'aria-label': imageLabel } : PRESS_AREA)}
      testID={composeTestID(testID, `slide${index + 1}`)}
      style={[styles.slide, style ?? { height }]}
      onPress={() => onImagePress?.()}
    >
      <ImageContainer
        testID={composeTestID(testID, `slide${index + 1}Image`)}
        source={{
          uri: item,
          priority: index > 0 && loadFirstSlideImageOnPriority ? 'low' : 'high',
        }}
      />
    </Pressable>
  );

  // Runs both during scrolling and when momentum ends. Scroll events are throttled to one in 200
  // ms, so the last one may come before the page settles, and the end event supplies the final
  // page.
  const reportPage = (event: ScrollEvent) => setActiveDotIndex?.(getPageIndex(event, isRTL));
  // Missing or null swatches and a single swatch all report nothing.
  const reportSwipe = () => {
    if (product?.swatches && product.swatches.length > 1) onSwipeSwatchImage?.(product);
  };

  // The zoom viewer is tested first because it replaces the list altogether, while pinch zoom
  // wraps the same list.
  function renderImages() {
    if (isZoomEnabled && !pinchToZoomEnabled)
      return (
        <ImageZoomViewer
          items={items}
          height={height}
          index={activeDotIndex}
          onChange={setActiveDotIndex}
          testID={testID}
        />
      );

    // Scrolling is off for a single picture, so `reportSwipe` is not reached by dragging then.
    // Right-to-left layouts ask for 30 slides in the first render instead of 10.
    const slider = (
      <ScrollList
        testID={composeTestID(testID, 'list')}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEnabled={items.length > 1}
        data={items}
        renderItem={renderSlide}
        keyExtractor={(uri) => `img-${uri}`}
        initialNumToRender={isRTL ? 30 : 10}
        maxToRenderPerBatch={20}
        scrollEventThrottle={200}
        onScroll={reportPage}
        onMomentumScrollEnd={reportPage}
        onScrollEndDrag={reportSwipe}
      />
    );
    // The active slide is rendered a second time for ZoomableView, from the parent's index, so a
    // parent that does not update `activeDotIndex` would keep handing over the same picture.
    if (!pinchToZoomEnabled) return slider;
    return (
      <ZoomableView
        width={SCREEN_WIDTH}
        height={height}
        position={{ left: 0, top }}
        pushOnTopElement={renderSlide({ item: items[activeDotIndex], index: activeDotIndex })}
      >
        {slider}
      </ZoomableView>
    );
  }

  // The length test matters because ChipsSet draws an empty container for an empty array.
  return (
    <View testID={testID} style={size}>
      {renderImages()}
      {showPageControl && (
        <PageControl items={items} activeDotIndex={activeDotIndex} smallIndents />
      )}
      {!!tags?.length && <ChipsSet tags={tags} testID={composeTestID(testID, 'chipsSet')} />}
    </View>
  );
}
