/*
 * Gives the category screens their tracking callbacks: banner clicks go out as analytics events,
 * and page load timing goes to the store as actions. The department measure hands out start,
 * cancel and completion callbacks and leaves their order to the caller, while the subcategory
 * measure starts and cancels by itself and leaves just the completion. Both complete the same
 * metric, 'categories_page_loaded'.
 */
import { useCallback, useLayoutEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useHook } from '@framework/core/registry';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  startMeasureFlowPerformance,
} from '@framework/features/analytics/model/actions';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import {
  selectCurrentL2PageUrl,
  selectCurrentPageUrl,
} from '@framework/features/content/model/categoryPages';

import { selectHasL2Tabs } from '../model/selectors';

export function useProductCategoriesAnalytics() {
  const send = useSendAnalyticsEvent();
  return useMemo(
    () => ({
      sendBannerClickEvent: (deeplink: string) =>
        send({ name: 'DY Banner Click Event', data: { deeplink } }),
    }),
    [send],
  );
}

export function useProductCategoriesBannerAnalytics() {
  // The inner useSelector picks the selector that the outer one runs, so both hooks still run in
  // the same order on each render.
  const pageUrl = useSelector(
    useSelector(selectHasL2Tabs) ? selectCurrentL2PageUrl : selectCurrentPageUrl,
  );
  return useHook('useBannerAnalytics')({ pageUrl, screenName: 'depart' });
}

export function useProductCategoriesPerformanceMeasure() {
  const dispatch = useDispatch();
  // The callbacks must stay the same between renders: the first load in useCategoriesLoading runs
  // from an effect that depends on startPageLoadMeasure, so a new function per render would load
  // again each time.
  return useMemo(
    () => ({
      startPageLoadMeasure: () => void dispatch(startMeasureFlowPerformance('DepartmentPage')),
      cancelPageLoadMeasure: () => void dispatch(cancelMeasureFlowPerformance('DepartmentPage')),
      markCategoriesPageAsLoaded: () =>
        void dispatch(markFlowPerformanceMetricAsCompleted('categories_page_loaded')),
    }),
    [dispatch],
  );
}

export function useProductSubCategoriesPerformanceMeasure() {
  const dispatch = useDispatch();

  useLayoutEffect(() => {
    dispatch(startMeasureFlowPerformance('CategoryPage'));
    return () => void dispatch(cancelMeasureFlowPerformance('CategoryPage'));
  }, [dispatch]);

  const markPageAsLoaded = useCallback(
    () => void dispatch(markFlowPerformanceMetricAsCompleted('categories_page_loaded')),
    [dispatch],
  );
  return { markPageAsLoaded };
}
