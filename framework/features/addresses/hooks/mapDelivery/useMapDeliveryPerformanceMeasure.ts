/*
 * Measures two flows of the delivery map screen: one for the form's first render, and one for the
 * map, with a mark for the rendered map and another for the first address. The two refs remember
 * what has already happened, since map and address can come in either order. A failed read of an
 * address or a location cancels both flows.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useFlowMeasure } from '@framework/features/analytics/shared/useFlowMeasure';

import { usePinActions } from './pin';

export function useMapDeliveryPerformanceMeasure() {
  const {
    fetchAddressByLocationRequest,
    fetchLocationByAddressRequest,
    getUserCurrentLocationRequest,
  } = usePinActions();
  const form = useFlowMeasure('HomeDeliveryPage');
  const map = useFlowMeasure('HomeDeliveryPageWithMap');
  const isMapLoaded = useRef(false);
  const isAddressLoaded = useRef(false);

  // Layout effects run before ordinary ones, so the form's flow has started by the time the next
  // line marks it.
  useLayoutEffect(() => form.start(), [form]);
  useEffect(() => form.mark('home_delivery_form_rendered'), [form]);

  const markMapRenderingAsCompleted = useStaticCallback(() => {
    // The layout can be reported more than once; the ref lets only the first report set the mark.
    if (!isMapLoaded.current) map.mark('home_delivery_map_rendered');
    isMapLoaded.current = true;
  });

  function markAddressLoadingAsCompleted() {
    // Later answers, such as those after a drag, no longer belong to the loading of the page.
    if (isAddressLoaded.current) return;
    isAddressLoaded.current = true;
    // The flow starts with the answer to the permission prompt, which may come after the map.
    if (isMapLoaded.current) map.mark('home_delivery_map_rendered');
    map.mark('home_delivery_address_loaded');
  }

  function cancelPageLoadMeasure() {
    form.cancel();
    map.cancel();
  }

  useOnRequestSuccess(fetchAddressByLocationRequest, markAddressLoadingAsCompleted, false);
  useOnRequestSuccess(fetchLocationByAddressRequest, markAddressLoadingAsCompleted, false);
  useOnRequestError(fetchAddressByLocationRequest, '', cancelPageLoadMeasure, false);
  useOnRequestError(fetchLocationByAddressRequest, '', cancelPageLoadMeasure, false);
  // As long as no address has been loaded, a failed position request leaves both flows running.
  useOnRequestError(
    getUserCurrentLocationRequest,
    '',
    () => isAddressLoaded.current && cancelPageLoadMeasure(),
    false,
  );

  return { startPageLoadMeasure: map.start, markMapRenderingAsCompleted };
}
