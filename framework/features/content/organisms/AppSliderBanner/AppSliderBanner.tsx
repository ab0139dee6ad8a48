/*
 * Shows the active slides in a pager, with one text panel that follows the current slide. The
 * pager reports its index, which selects the panel's content and feeds the analytics. In return
 * the panel reports its height, which becomes the bottom padding of each slide. The first slide's
 * picture, once its loading ends, reports the block as ready.
 */
import { memo, useMemo, useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useOrganismStyles } from '@framework/core/registry';
import type { AppSliderSlide } from '@framework/services/api/banners.types';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useAppSliderAnalytics } from '../../hooks/bannerAnalytics';
import { getCompleteCtas, isActive, takeFirst, withFields } from '../../model/banners';
import type { BlockProps } from '../../model/blockProps';
import { EmptyBlock } from '../../molecules/EmptyBlock';
import { SlidePager } from '../../molecules/SlidePager';
import { SliderBannerItem } from '../../molecules/SliderBannerItem';
import { AppSliderTextBlock, type AppSliderTextSettings } from './AppSliderTextBlock';

export interface AppSliderBannerProps extends BlockProps, AppSliderTextSettings {
  slides?: readonly AppSliderSlide[];
  maxItemsToRender?: number | string;
  containerStyle?: StyleProp<ViewStyle>;
  onLinkPress?: (url: string) => void;
  handleMultipleCtaNavigation?: (slide: AppSliderSlide) => void;
}

export const AppSliderBanner = memo(function AppSliderBanner({
  slides,
  maxItemsToRender,
  containerStyle,
  onLinkPress,
  handleMultipleCtaNavigation,
  onComponentReady,
  testID,
  ...textSettings
}: AppSliderBannerProps): ReactNode {
  const styles = useOrganismStyles('appSliderStylesCreator');
  const { onLayout: reportReady } = useOnComponentReady(onComponentReady);
  const [currentSlideIndex, setCurrentSlideIndex] = useState(0);
  // Stays 0 until the panel has been measured, so the slides have no room reserved for it on the
  // first render.
  const [panelHeight, setPanelHeight] = useState(0);
  // The limit is applied before the filter, so an inactive slide within it is not replaced by a
  // later one.
  const activeSlides = useMemo(
    () => withFields(takeFirst(slides, maxItemsToRender), 'text', 'imageUrl').filter(isActive),
    [slides, maxItemsToRender],
  );
  const { handleSlideClickEvent } = useAppSliderAnalytics({
    currentSlideIndex,
    slides: activeSlides,
  });
  // This return has to stay below the hooks, since they must run in the same order on each render.
  // No picture will load here, so the empty block gets the ready callback instead.
  if (activeSlides.length === 0)
    return <EmptyBlock onComponentReady={reportReady} testID={testID} />;

  function press(slide: AppSliderSlide) {
    // A slide with complete CTAs goes to the multiple-CTA handler, even if it also has a deep
    // link. A slide with neither does nothing and reports no click. The event is sent before
    // navigation in both cases.
    if (getCompleteCtas(slide.ctaList).length > 0) {
      handleSlideClickEvent('ctaList');
      handleMultipleCtaNavigation?.(slide);
    } else if (slide.deepLinkUrl) {
      handleSlideClickEvent('deeplink');
      onLinkPress?.(slide.deepLinkUrl);
    }
  }

  return (
    <View testID={testID} style={[styles.container, containerStyle]}>
      <SlidePager testID={composeTestID(testID, 'sliderList')} onIndexChange={setCurrentSlideIndex}>
        {activeSlides.map((slide, position) => (
          <SliderBannerItem
            key={position}
            testID={testID}
            imageUrl={slide.imageUrl}
            label={slide.header || slide.text}
            hasLink={!!slide.deepLinkUrl}
            style={[styles.slide, { paddingBottom: panelHeight }]}
            onPress={() => press(slide)}
            onLoadEnd={position === 0 ? reportReady : undefined}
          />
        ))}
      </SlidePager>
      <AppSliderTextBlock
        {...textSettings}
        testID={composeTestID(testID, 'appSliderTextBlock')}
        activeSlides={activeSlides}
        activeDotIndex={currentSlideIndex}
        onLayout={setPanelHeight}
      />
    </View>
  );
});
