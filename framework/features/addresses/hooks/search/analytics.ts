/*
 * Reports picked results and empty searches under the event names of the flow that opened the
 * search, which the route's context tells. The address search sends its events at once, while the
 * option search holds back empty results for TYPING_PAUSE_MS.
 */
import { useMemo } from 'react';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { useTimeout } from '@framework/ui/hooks/useTimeout';

import { TYPING_PAUSE_MS } from '../../model/search';

/**
 * Without a context nothing is sent. Empty results are reported for homeDelivery alone, so a
 * clickAndCollect search that finds nothing stays silent.
 */
function useSearchEvents(context?: string) {
  const send = useSendAnalyticsEvent();

  return useMemo(
    () => ({
      sendSearchResultEvent(field_name: string) {
        if (context === 'homeDelivery')
          send({ name: 'e_c_homedelivery_searchresult', data: { field_name } });
        if (context === 'clickAndCollect')
          send({ name: 'e_c_clickcollect_searchresult', data: { field_name } });
      },
      sendSearchResultNullEvent(search_term: string) {
        if (context === 'homeDelivery')
          send({ name: 'e_c_homedelivery_searchresult_null', data: { search_term } });
      },
    }),
    [context, send],
  );
}

export function useSearchAddressAnalytics() {
  return useSearchEvents(useRouteParams('searchAddress')?.context);
}

/** The options are filtered at every key, so a run of empty results counts once. */
export function useAddressesSearchAnalytics() {
  const events = useSearchEvents(useRouteParams('addressesSearch').context);
  const pause = useTimeout();

  return useMemo(
    () => ({
      ...events,
      // Has to come after the spread, as it replaces the undelayed sender of the same name.
      sendSearchResultNullEvent: (text: string) =>
        pause.start(() => events.sendSearchResultNullEvent(text), TYPING_PAUSE_MS),
    }),
    [events, pause],
  );
}
