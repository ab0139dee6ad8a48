/*
 * Times the loading of the payment page: the measure starts on mount, is marked when the page
 * reports that it has loaded, and is cancelled if the saved cards can't be read. A ref shared by
 * all three remembers whether a measure is running.
 */
import { useEffect, useMemo, useRef } from 'react';

import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { fetchSavedPaymentMethodsRequest } from '@framework/core/user/actions';
import { useFlowMeasure } from '@framework/features/analytics/shared/useFlowMeasure';

export function useSecureCheckoutPaymentMeasurePerformance() {
  const measure = useFlowMeasure('PaymentPage');
  const isMeasuring = useRef(false);

  const controls = useMemo(
    () => ({
      // `useStepLoad` also calls this whenever it loads the cards. A call during a running measure
      // is ignored, while one after a mark or a cancel starts a new measure.
      startPageLoadMeasure: () => {
        if (!isMeasuring.current) measure.start();
        isMeasuring.current = true;
      },
      markPageLoadingAsCompleted: () => {
        measure.mark('payment_methods_page_loaded');
        isMeasuring.current = false;
      },
    }),
    [measure],
  );
  useEffect(() => controls.startPageLoadMeasure(), [controls]);

  const cancel = () => {
    measure.cancel();
    isMeasuring.current = false;
  };
  // The error stays in place for the screen's error view.
  useOnRequestError(fetchSavedPaymentMethodsRequest, '', cancel, false);

  return controls;
}
