/*
 * Fetches the checkout's cart when the using component mounts, and reports loading, errors and the
 * delivery fee from the stored totals. The page also gets load itself, to ask again.
 */
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';

import { fetchAggregatedInformationRequest } from '../../model/actions';
import { selectSecureCheckoutTransformedTotals } from '../../model/selectors/totals';

/** The methods on offer follow from the checkout's cart, which may have changed or not be loaded yet. */
export function useDeliveryOptionsLoading() {
  const dispatch = useDispatch();
  // The void matters: an effect may return only a cleanup function or undefined, not what dispatch
  // returns.
  const load = useCallback(() => void dispatch(fetchAggregatedInformationRequest({})), [dispatch]);
  useLayoutEffect(load, [load]);

  return {
    load,
    isLoading: useRequestLoading(fetchAggregatedInformationRequest).loading,
    error: useOnRequestError(fetchAggregatedInformationRequest, '').errorTexts,
    fee: useSelector(selectSecureCheckoutTransformedTotals).delivery,
  };
}
