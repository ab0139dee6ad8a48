import { useCallback, useLayoutEffect, useMemo } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { useHook, type RootState } from '@framework/core/registry';
import { selectUserCurrencyEn } from '@framework/core/user/selectors';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  startMeasureFlowPerformance,
} from '@framework/features/analytics/model/actions';
import { prepareSuperCategoryGenericEventData } from '@framework/features/analytics/model/payloads/bag';
import { getSuperCategoryEventName } from '@framework/features/analytics/model/superCategories';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { selectShoppingCartTransformedData } from '@framework/features/bag/model/selectors';
import {
  selectCurrentL2PageUrl,
  selectCurrentPageUrl,
} from '@framework/features/content/model/categoryPages';

import { selectHasL2Tabs, selectRootShopCategories } from '../model/selectors';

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
  const pageUrl = useSelector(
    useSelector(selectHasL2Tabs) ? selectCurrentL2PageUrl : selectCurrentPageUrl,
  );
  return useHook('useBannerAnalytics')({ pageUrl, screenName: 'depart' });
}

export function useSuperCategoryAnalytics() {
  const send = useSendAnalyticsEvent();
  const store = useStore<RootState>();

  return useMemo(() => {
    const sender = (tab: 'home' | 'search') => (index: number) => {
      const state = store.getState();
      const root = selectRootShopCategories(state)[index];
      const name = getSuperCategoryEventName(tab, root?.analyticsMetadata.categoryName);
      if (!name) return;
      const data = prepareSuperCategoryGenericEventData({
        products: selectShoppingCartTransformedData(state)?.items,
        currency: selectUserCurrencyEn(state),
      });
      send({ name, data });
    };
    return {
      sendSuperCategoryClickEvent: sender('home'),
      sendSuperCategoryShopTabClickEvent: sender('search'),
    };
  }, [send, store]);
}

export function useProductCategoriesPerformanceMeasure() {
  const dispatch = useDispatch();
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
