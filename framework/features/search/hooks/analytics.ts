/*
 * Supplies the analytics events of the search screens and measures a flow named `SearchPage`. Two
 * hooks wrap the shared sender in memoised objects, which keep their identity for as long as the
 * sender does. The third starts the measurement on mount, marks it when the trending searches
 * arrive, and cancels it on their failure or on unmount.
 */
import { useLayoutEffect, useMemo } from 'react';
import { useDispatch } from 'react-redux';

import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  startMeasureFlowPerformance,
} from '@framework/features/analytics/model/actions';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';

import { fetchTrendingSearchesRequest } from '../model/actions';

export function useProductSearchScreenAnalytics() {
  const send = useSendAnalyticsEvent();
  return useMemo(
    () => ({
      sendSearchSubmitedEvent: (search_term: string) =>
        send({ name: 'search', data: { search_term } }),
    }),
    [send],
  );
}

export function useProductSearchByImageAnalytics() {
  const send = useSendAnalyticsEvent();
  return useMemo(
    () => ({ sendSearchByImageEvent: () => send({ name: 'e_searchbyimage' }) }),
    [send],
  );
}

export function useProductSearchPerformanceMeasure(): void {
  const dispatch = useDispatch();

  // A layout effect runs before passive effects, so they fall within the measured time. The
  // cleanup cancels without checking whether the flow was already marked.
  useLayoutEffect(() => {
    dispatch(startMeasureFlowPerformance('SearchPage'));
    return () => void dispatch(cancelMeasureFlowPerformance('SearchPage'));
  }, [dispatch]);

  useOnRequestSuccess(fetchTrendingSearchesRequest, () =>
    dispatch(markFlowPerformanceMetricAsCompleted('search_page_loaded')),
  );
  useOnRequestError(
    fetchTrendingSearchesRequest,
    '',
    () => dispatch(cancelMeasureFlowPerformance('SearchPage')),
    false,
  );
}
