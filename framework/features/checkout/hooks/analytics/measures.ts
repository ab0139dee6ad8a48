import { useLayoutEffect } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { RequestRef } from '@framework/core/requests/requestKey';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { fetchFormAddressesRequest } from '@framework/features/addresses/model/actions';
import type { FlowMetric, FlowName } from '@framework/features/analytics/model/flows';
import { useFlowMeasure } from '@framework/features/analytics/shared/useFlowMeasure';

import { fetchShippingMethodsRequest } from '../../model/actions';

/** Times a page from its mount to its first layout. */
function useRenderMeasure(flow: FlowName, metric: FlowMetric) {
  const { start, mark } = useFlowMeasure(flow);
  useLayoutEffect(start, [start]);
  return { finishPageLoadMeasure: useStaticCallback(() => mark(metric)) };
}

/** Times a page until its request is answered. A failure is left for the screen to show. */
function useRequestMeasure(flow: FlowName, metric: FlowMetric, request: RequestRef) {
  const { start, mark, cancel } = useFlowMeasure(flow);
  useOnRequestSuccess(request, () => mark(metric));
  useOnRequestError(request, '', cancel, false);
  return { startPageLoadMeasure: start };
}

export function useSecureCheckoutPerformanceMeasure() {
  return useRenderMeasure('CheckoutPage_1_AuthStep', 'checkout_auth_page_rendered');
}

export function useContactInfoMeasurePerformance() {
  return useRenderMeasure('ContactInfoPage', 'contact_info_page_rendered');
}

export function useShippingMethodsPerformanceMeasure() {
  return useRequestMeasure(
    'ShippingMethodPage',
    'shipping_methods_page_loaded',
    fetchShippingMethodsRequest,
  );
}

export function useBillingAddressPerformanceMeasure() {
  return useRequestMeasure('BillingPage', 'billing_methods_page_loaded', fetchFormAddressesRequest);
}

/** The page's workflow starts and ends this flow; closing the page cancels it. */
export function useSecureCheckoutDeliveryPerformanceMeasure(): void {
  useFlowMeasure('CheckoutPage_2_FinalStep');
}
