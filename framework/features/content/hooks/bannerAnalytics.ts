/*
 * Turns what a shopper does on banners into analytics reports. The three banner hooks send their
 * clicks through useBannerClick, which adds the campaign data from the analytics context; swipes
 * go to the context's own swipe handler instead.
 */
import { useEffect, useRef } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import type { BannerClickData } from '@framework/features/analytics/model/types';
import type { AppSliderSlide } from '@framework/services/api/banners.types';

/** Reports a click together with the campaign of the block that it is in. */
export function useBannerClick() {
  // The click is spread last, so its fields win over the campaign's, even a field given as
  // undefined. With no click at all, the campaign data goes out alone.
  const { onBannerButtonClick, metadata } = useHook('useAnalyticsContext')();
  return useStaticCallback((click?: BannerClickData) =>
    onBannerButtonClick({ ...metadata.dyBannerMetadata, ...click }),
  );
}

export function useAppSliderAnalytics({
  currentSlideIndex,
  slides,
}: {
  currentSlideIndex: number;
  slides: readonly AppSliderSlide[];
}) {
  const { onBannerSwipe, metadata } = useHook('useAnalyticsContext')();
  const reportClick = useBannerClick();
  // Starts at the index shown first, so mounting reports no swipe.
  const reportedIndex = useRef(currentSlideIndex);

  // A swipe is named after the slide that it left.
  const reportSwipe = useStaticCallback((from: number) =>
    onBannerSwipe(metadata.dyBannerMetadata?.originType, slides[from]?.header),
  );
  // Going from slide 0 to 2 reports slide 0 and then stores 2; storing first would lose the slide
  // that was left.
  useEffect(() => {
    if (reportedIndex.current !== currentSlideIndex) reportSwipe(reportedIndex.current);
    reportedIndex.current = currentSlideIndex;
  }, [currentSlideIndex, reportSwipe]);

  // An index without a slide gives an undefined header and label and does not throw.
  const handleSlideClickEvent = (kind: 'deeplink' | 'ctaList') =>
    reportClick({
      header: slides[currentSlideIndex]?.header,
      elementName: slides[currentSlideIndex]?.buttonLabel,
      elementType: kind === 'ctaList' ? 'internalRedirectCta' : undefined,
    });

  return { handleSlideClickEvent };
}

export function useExpandableBannerAnalytics({ header }: { header?: string }) {
  const reportClick = useBannerClick();
  return {
    // Expects the state before the press: true means that this press closes the banner.
    handleExpandClickEvent: (wasOpen: boolean) =>
      reportClick({ header, elementType: wasOpen ? 'collapseButton' : 'expandButton' }),
    handleCategoryClickEvent: (elementName?: string) => reportClick({ header, elementName }),
  };
}

export function useVideoBannerAnalytics({
  header,
  buttonLabel,
}: {
  header?: string;
  buttonLabel?: string;
}) {
  const reportClick = useBannerClick();
  return {
    // The type 'card' tells a press on the banner itself from one on its button, which is reported
    // by label.
    handleBannerClickAnalytics: () => reportClick({ header, elementType: 'card' }),
    handleButtonClickAnalytics: () => reportClick({ header, elementName: buttonLabel }),
  };
}
