/*
 * Reports what a customer does on the click-and-collect screens and measures how long the map
 * takes to show its stores. The measured flow ends in one of two ways: the first successful load
 * sets its marks, and later loads or a failed request cancel it. Stores that are already there
 * need no request, so the caller then reports the end through the returned function.
 */
import { useEffect, useMemo, useRef } from 'react';

import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useFlowMeasure } from '@framework/features/analytics/shared/useFlowMeasure';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';

import { useStoresActions } from './stores';

export function useClickAndCollectAnalytics() {
  const send = useSendAnalyticsEvent();

  // Keeps the same object while `send` is the same, because the details screen has it among the
  // dependencies of an effect that sends an event.
  return useMemo(
    () => ({
      sendClickAndCollectTapMallEvent: (button_name: string) =>
        send({ name: 'e_c_clickcollect_tap_mall', data: { button_name } }),
      sendClickAndCollectSelectStoreEvent: () => send({ name: 'e_c_clickcollect_selectstore' }),
      sendClickAndCollectLocationDetailsGetDirectionsEvent: () =>
        send({ name: 'e_c_clickcollect_storedetail_directions' }),
      sendClickAndCollectLocationDetailsSelectStoreEvent: () =>
        send({ name: 'e_c_clickcollect_storedetail_selectstore' }),
    }),
    [send],
  );
}

export function useClickAndCollectPerformanceMeasure() {
  const { mark, cancel } = useFlowMeasure('ClickAndCollectPage');
  const { fetchMapClickAndCollectDataRequest } = useStoresActions();
  const hasLoaded = useRef(false);

  useEffect(() => mark('click_and_collect_map_rendered'), [mark]);

  // Every request for the position starts the flow, but only the first is a page load.
  function markStoresLoadingAsCompleted() {
    if (hasLoaded.current) cancel();
    else {
      mark('click_and_collect_map_rendered');
      mark('click_and_collect_stores_loaded');
    }
    // Set on success only. If the first request fails and the second succeeds, the second one
    // still counts as the page load; a third would cancel.
    hasLoaded.current = true;
  }

  useOnRequestSuccess(fetchMapClickAndCollectDataRequest, markStoresLoadingAsCompleted);
  useOnRequestError(fetchMapClickAndCollectDataRequest, '', cancel, false);

  return { markStoresLoadingAsCompleted };
}
