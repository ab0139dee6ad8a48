import { useNavigationState, useRoute } from '@react-navigation/native';
import { lruMemoize } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { type AnyState, getRouteData } from '@framework/core/navigation/getRouteData';
import { withoutSecrets } from '@framework/core/navigation/secrets';

import { prepareScreenTrackingData, type ScreenTrackingData } from '../model/screenNames';
import { selectAnalyticsLocale } from '../model/selectors';
import type { PageData } from '../model/types';

export function useScreenTrackingData(): ScreenTrackingData {
  const route = useRoute();
  const { languageCode, countryCode } = useSelector(selectAnalyticsLocale);
  // Memoised, because many hooks of a screen ask for its name at each render.
  const nameScreen = useMemo(
    () =>
      lruMemoize((state: AnyState) =>
        prepareScreenTrackingData({
          ...getRouteData(state, route),
          locale: languageCode,
          countryCode,
        }),
      ),
    [route, languageCode, countryCode],
  );

  // Selecting the texts, not the state, spares every mounted screen a render at each navigation.
  const screen_class = useNavigationState((state) => nameScreen(state).screen_class);
  const screen_name = useNavigationState((state) => nameScreen(state).screen_name);
  return useMemo(() => ({ screen_class, screen_name }), [screen_class, screen_name]);
}

export function useAnalyticsPageData(): PageData {
  const { name, params } = useRoute();
  const trackingScreenName = useScreenTrackingData().screen_name;
  return useMemo(
    () => ({ name, params: withoutSecrets(params), trackingScreenName }),
    [name, params, trackingScreenName],
  );
}
