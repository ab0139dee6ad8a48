/*
 * Gives the screens the saved cards from the store, with the loading and error state of the
 * request that reads them. Both states are reported only until the cards have been loaded, so a
 * later refresh doesn't replace the list with a spinner. The hook sends nothing by itself: a
 * screen calls `refreshData` or relies on a load started elsewhere.
 */
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { fetchSavedPaymentMethodsRequest } from '@framework/core/user/actions';
import {
  selectUserPaymentMethodsDataIsLoaded,
  selectUserSavedPaymentMethods,
} from '@framework/core/user/selectors';

export function useSavedCards() {
  const dispatch = useDispatch();
  const hasCards = useSelector(selectUserPaymentMethodsDataIsLoaded);
  const { errorTexts } = useOnRequestError(fetchSavedPaymentMethodsRequest, '');

  return {
    cards: useSelector(selectUserSavedPaymentMethods),
    isLoading: useRequestLoading(fetchSavedPaymentMethodsRequest).loading && !hasCards,
    // Known cards stay on show if another screen has failed to read them again.
    errorTexts: hasCards ? null : errorTexts,
    refreshData: useCallback(() => void dispatch(fetchSavedPaymentMethodsRequest()), [dispatch]),
  };
}
