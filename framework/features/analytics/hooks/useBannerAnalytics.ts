/*
 * Turns swipes and clicks on banners into `bannerInteraction` events that carry the place where
 * they happened: the screen, its class and the campaign page. The two handlers have different
 * conditions: a swipe needs an `originType`, a click four fields. A reported click on an internal
 * redirect is also dispatched to the store with its page and screen.
 */
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { selectAdvancePageName } from '@framework/features/content/model/selectors';

import { saveSelectedBannerData } from '../model/actions';
import { getScreenClassType } from '../model/screenNames';
import type { BannerClickData } from '../model/types';
import { useScreenTrackingData } from '../shared/useAnalyticsPageData';
import { useSendAnalyticsEvent } from '../shared/useSendAnalyticsEvent';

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
  // The page name given by the caller wins; the stored one for `pageUrl` fills in when it is null
  // or undefined.
  const campaignPageName = pageName ?? storedPageName;
  const screenClassType = getScreenClassType(useScreenTrackingData().screen_name);
  const place = { screenName, screenClassType, campaignPageName };

  const onBannerSwipe = useStaticCallback((originType?: string, header?: string) => {
    if (originType)
      send({
        type: 'bannerInteraction',
        data: { ...place, originType, interactionType: 'swipe', header },
      });
  });

  const onBannerButtonClick = useStaticCallback((clickData: BannerClickData) => {
    // Compares with null and not for truthiness, so the first banner, with index 0, is reported.
    if (
      [clickData.originType, clickData.index, clickData.decisionId, clickData.variationId].some(
        (field) => field == null,
      )
    )
      return;
    // `clickData` is spread last, so its fields win over those of `place`. In the dispatch below
    // the order is reversed, and page and screen name come from the hook.
    send({
      type: 'bannerInteraction',
      data: { ...place, interactionType: 'click', campaignType: 'banner', ...clickData },
    });
    if (clickData.elementType === 'internalRedirectCta')
      dispatch(saveSelectedBannerData({ ...clickData, pageName: campaignPageName, screenName }));
  });

  return { onBannerSwipe, onBannerButtonClick };
}
