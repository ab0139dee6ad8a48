/*
 * Turns swipes and clicks on banners into `bannerInteraction` events that carry the screen and
 * page they happened on. Clicks that lead to a further screen inside the app are also saved in the
 * store, so that a press there can be reported against the same banner.
 */
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { saveSelectedBannerData } from '@framework/features/analytics/model/actions';
import { getScreenClassType } from '@framework/features/analytics/model/screenNames';
import type { BannerClickData } from '@framework/features/analytics/model/types';
import { useScreenTrackingData } from '@framework/features/analytics/shared/useAnalyticsPageData';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';

import { selectAdvancePageName } from '../model/selectors';

interface BannerAnalyticsOptions {
  pageUrl?: string;
  pageName?: string;
  /** The first part of the events' names. */
  screenName?: string;
}

/** The banner handlers of a screen's `AnalyticsProvider`. Only personalised banners are reported. */
export function useBannerAnalytics({
  pageUrl = '',
  pageName,
  screenName = 'homepage',
}: BannerAnalyticsOptions = {}) {
  const dispatch = useDispatch();
  const send = useSendAnalyticsEvent();
  const storedPageName = useSelector(selectAdvancePageName(pageUrl));
  // A given name wins even when it is empty, because `??` falls back to the stored name only for
  // null and undefined.
  const campaignPageName = pageName ?? storedPageName;
  const getScreenTrackingData = useScreenTrackingData();
  // A function, so that the screen is read when an event is sent and not when the component
  // rendered.
  const getPlace = () => ({
    screenName,
    screenClassType: getScreenClassType(getScreenTrackingData().screen_name),
    campaignPageName,
  });

  const onBannerSwipe = useStaticCallback((originType?: string, header?: string) => {
    if (originType)
      send({
        type: 'bannerInteraction',
        data: { ...getPlace(), originType, interactionType: 'swipe', header },
      });
  });

  const onBannerButtonClick = useStaticCallback((clickData: BannerClickData) => {
    // The loose comparison catches both null and undefined but lets index 0 through. A test for
    // falsy values would drop the clicks on the first banner.
    if (
      [clickData.originType, clickData.index, clickData.decisionId, clickData.variationId].some(
        (field) => field == null,
      )
    )
      return;
    // The click data comes last, so its own fields override the place and the defaults.
    send({
      type: 'bannerInteraction',
      data: { ...getPlace(), interactionType: 'click', campaignType: 'banner', ...clickData },
    });
    if (clickData.elementType === 'internalRedirectCta')
      dispatch(saveSelectedBannerData({ ...clickData, pageName: campaignPageName, screenName }));
  });

  return { onBannerSwipe, onBannerButtonClick };
}
