import { useCallback, useEffect, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';

import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  startMeasureFlowPerformance,
} from '@framework/features/analytics/model/actions';

export function useSignInPerformanceMeasure() {
  const dispatch = useDispatch();
  const cancelMetric = useCallback(() => {
    dispatch(cancelMeasureFlowPerformance('LoginPage'));
    dispatch(cancelMeasureFlowPerformance('LoginPageWithPicture'));
  }, [dispatch]);

  useLayoutEffect(() => {
    dispatch(startMeasureFlowPerformance('LoginPageWithPicture'));
    dispatch(startMeasureFlowPerformance('LoginPage'));
  }, [dispatch]);

  useEffect(() => {
    dispatch(markFlowPerformanceMetricAsCompleted('login_page_rendered'));
    return cancelMetric;
  }, [dispatch, cancelMetric]);

  return { cancelMetric };
}
