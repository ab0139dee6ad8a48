import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { fetchSavedPaymentMethodsRequest } from '@framework/core/user/actions';
import { selectUserSavedPaymentMethods } from '@framework/core/user/selectors';

export function useSavedCards() {
  const dispatch = useDispatch();
  return {
    cards: useSelector(selectUserSavedPaymentMethods),
    isLoading: useRequestLoading(fetchSavedPaymentMethodsRequest).loading,
    errorTexts: useOnRequestError(fetchSavedPaymentMethodsRequest, '').errorTexts,
    refreshData: useCallback(() => void dispatch(fetchSavedPaymentMethodsRequest()), [dispatch]),
  };
}
