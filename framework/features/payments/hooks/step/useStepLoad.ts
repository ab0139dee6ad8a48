import { useCallback, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { useIsFirstRender } from '@framework/core/hooks/useIsFirstRender';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { fetchSavedPaymentMethodsRequest } from '@framework/core/user/actions';
import { fetchPaymentMethodConfigRequest } from '@framework/features/checkout/model/actions';

export function useStepLoad(isUserRegistered: boolean) {
  const dispatch = useDispatch();
  const { startPageLoadMeasure, markPageLoadingAsCompleted } = useHook(
    'useSecureCheckoutPaymentMeasurePerformance',
  )();

  const loadSavedCards = useCallback(() => {
    if (!isUserRegistered) return;
    startPageLoadMeasure();
    dispatch(fetchSavedPaymentMethodsRequest());
  }, [dispatch, isUserRegistered, startPageLoadMeasure]);

  useLayoutEffect(() => {
    loadSavedCards();
    dispatch(fetchPaymentMethodConfigRequest(PaymentMethodCode.CreditCard));
  }, [dispatch, loadSavedCards]);

  const isAboutToLoad = useIsFirstRender() && isUserRegistered;

  return {
    isLoading: useRequestLoading(fetchSavedPaymentMethodsRequest).loading || isAboutToLoad,
    errorTexts: useOnRequestError(fetchSavedPaymentMethodsRequest, '').errorTexts,
    onTryAgainPress: loadSavedCards,
    onLayout: markPageLoadingAsCompleted,
  };
}
