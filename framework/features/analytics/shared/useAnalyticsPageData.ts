/*
 * Describes the current screen for analytics events. Both hooks return a function, so the
 * navigation state and the store are read when it is called. The page data reuse the screen name
 * from the tracking data and add the route's name and its params, passed through withoutSecrets.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useStore } from 'react-redux';

import { getRouteData } from '@framework/core/navigation/getRouteData';
import { withoutSecrets } from '@framework/core/navigation/secrets';
import type { RootState } from '@framework/core/registry';

import { prepareScreenTrackingData, type ScreenTrackingData } from '../model/screenNames';
import { selectAnalyticsLocale } from '../model/selectors';
import type { PageData } from '../model/types';

/** The names are worked out when an event needs them, and not whenever its screen is drawn. */
export function useScreenTrackingData(): () => ScreenTrackingData {
  const navigation = useNavigation();
  const route = useRoute();
  // The store itself is used instead of a selector hook, so a change of locale doesn't render the
  // screen again.
  const store = useStore<RootState>();

  return () => {
    const { languageCode, countryCode } = selectAnalyticsLocale(store.getState());
    return prepareScreenTrackingData({
      ...getRouteData(navigation.getState(), route),
      locale: languageCode,
      countryCode,
    });
  };
}

export function useAnalyticsPageData(): () => PageData {
  const { name, params } = useRoute();
  const getScreenTrackingData = useScreenTrackingData();
  return () => ({
    name,
    params: withoutSecrets(params),
    trackingScreenName: getScreenTrackingData().screen_name,
  });
}
