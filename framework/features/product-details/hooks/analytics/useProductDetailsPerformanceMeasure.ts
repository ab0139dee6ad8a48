/*
 * Times two phases of the product page, the first paint and the arrival of the promotions, by
 * dispatching analytics actions. Both measures start together, and each is then completed or
 * cancelled on its own.
 */
import { useEffect, useMemo } from 'react';
import { useDispatch } from 'react-redux';

import {
  cancelMeasureFlowPerformance as cancel,
  markFlowPerformanceMetricAsCompleted as complete,
  startMeasureFlowPerformance as start,
} from '@framework/features/analytics/model/actions';

const FIRST_PAINT = 'ProductDetailPageFirstPaint';
const PROMOTIONS = 'ProductDetailPageWithPromotions';

export function useProductDetailsPerformanceMeasure() {
  const dispatch = useDispatch();

  // Memoised so that the object keeps its identity. A new one on each render would run the
  // effect's cleanup below and cancel a first-paint measure that is still running.
  const measure = useMemo(
    () => ({
      startPageLoadMeasure: () => {
        dispatch(start(FIRST_PAINT));
        dispatch(start(PROMOTIONS));
      },
      finishPageFirstLoadMeasure: () => void dispatch(complete('product_details_page_first_paint')),
      finishPagePromotionsLoadMeasure: () =>
        void dispatch(complete('product_details_promotions_loaded')),
      cancelPageLoadMeasure: () => void dispatch(cancel(FIRST_PAINT)),
      cancelPagePromotionsLoadMeasure: () => void dispatch(cancel(PROMOTIONS)),
    }),
    [dispatch],
  );

  // The effect does nothing on mount. It only returns the cancel function as its cleanup, so
  // leaving the page ends the first-paint measure.
  useEffect(() => measure.cancelPageLoadMeasure, [measure]);
  return measure;
}
