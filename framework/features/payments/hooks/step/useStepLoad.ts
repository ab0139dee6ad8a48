import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useIsFirstRender } from '@framework/core/hooks/useIsFirstRender';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { fetchSavedPaymentMethodsRequest } from '@framework/core/user/actions';
import { selectUserPaymentMethodsDataIsLoaded } from '@framework/core/user/selectors';
import { fetchPaymentMethodConfigRequest } from '@framework/features/checkout/model/actions';

/** The step opens at once with the saved cards that are known, and reads them again in the background. */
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

  const hasCards = useSelector(selectUserPaymentMethodsDataIsLoaded);
  const isAboutToLoad = useIsFirstRender() && isUserRegistered;
  // The shopper can pay without her saved cards, so the step waits only briefly. They join the list later.
  const isWaiting = useBriefly(useRequestLoading(fetchSavedPaymentMethodsRequest).loading);
  const { errorTexts } = useOnRequestError(fetchSavedPaymentMethodsRequest, '');

  return {
    isLoading: !hasCards && (isWaiting || isAboutToLoad),
    savedCardsError: hasCards ? null : errorTexts,
    loadSavedCards,
    onLayout: markPageLoadingAsCompleted,
  };
}
