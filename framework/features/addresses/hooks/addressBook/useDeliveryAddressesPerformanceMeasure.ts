/*
 * Times how long the delivery address list takes to load: the caller gets the function that starts
 * the flow, a successful fetch of the addresses sets its mark, and a failed one cancels it.
 */
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { fetchDeliveryAddressesRequest } from '@framework/core/user/actions';
import { useFlowMeasure } from '@framework/features/analytics/shared/useFlowMeasure';

export function useDeliveryAddressesPerformanceMeasure() {
  const { start, mark, cancel } = useFlowMeasure('HomeDeliveryPageWithAddressList');

  useOnRequestSuccess(fetchDeliveryAddressesRequest, () =>
    mark('home_delivery_user_addresses_loaded'),
  );
  useOnRequestError(fetchDeliveryAddressesRequest, '', cancel, false);

  return { startPageLoadMeasure: start };
}
