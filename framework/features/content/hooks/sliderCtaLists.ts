/*
 * Prepares the screens that list the buttons of one slide. The slide arrives in the route
 * parameters, its fields are renamed to what the screen expects, and a pressed button opens its
 * link through the linking service. The slide's analytics data comes from the store instead, where
 * it stays until the screen unmounts.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { removeSelectedBannerData } from '@framework/features/analytics/model/actions';
import { selectSelectedBannerAnalyticsData } from '@framework/features/analytics/model/selectors';
import { injectLinkingService } from '@framework/services/inject';

export function openLink(url?: string): void {
  // A button without a url does nothing. The result of the linking service is not awaited.
  if (url) void injectLinkingService().handleUrl({ url });
}

export function useSliderCtaListData() {
  const { imgUrl, title, text, ctas } = useRouteParams('SliderCtaList').sliderData;
  return {
    sliderImage: imgUrl,
    headerTitle: title,
    sliderDescription: text,
    sliderCtas: ctas,
    onPressCta: openLink,
  };
}

export function useAppSliderCtaListData() {
  const slide = useRouteParams('appSliderCtaList').appSliderData;
  return {
    sliderImage: slide.imageUrl,
    headerTitle: slide.header,
    sliderDescription: slide.text,
    sliderCtas: slide.ctaList,
    ctaListTitle: slide.ctaListTitle,
    countdown: slide.countdown,
    onPressCta: openLink,
  };
}

/** Reports the choice as a click on the slide that opened the list. */
export function useAppSliderCtaListAnalytics() {
  const dispatch = useDispatch();
  const banner = useSelector(selectSelectedBannerAnalyticsData);
  const { onBannerButtonClick } = useHook('useBannerAnalytics')({
    pageName: banner?.pageName ?? '',
    screenName: banner?.screenName,
  });

  // Runs on unmount, so that a list opened later does not report its presses against this slide.
  useEffect(() => () => void dispatch(removeSelectedBannerData()), [dispatch]);

  return {
    // The slide's data is spread first, so the name and type of the pressed button replace those
    // of the slide.
    handleCtaPressAnalytics: (elementName?: string) =>
      onBannerButtonClick({ ...banner, elementName, elementType: 'nestedCta' }),
  };
}
