import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook, type RootState } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsAllConfigurablePagesLoaded } from '@framework/features/content/model/selectors';

import {
  fetchShopCategoriesRequest,
  refreshShopCategoriesRequest,
  fetchProductSearchSettingsRequest,
} from '../model/actions';

const REFRESH_PAUSE_MS = 1000;

export function useCategoriesLoading() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const { startPageLoadMeasure, cancelPageLoadMeasure, markCategoriesPageAsLoaded } = useHook(
    'useProductCategoriesPerformanceMeasure',
  )();
  const { errorTexts } = useOnRequestError(fetchShopCategoriesRequest, '');
  const lastPull = useRef(0);

  const updateCategoriesList = useCallback(() => {
    startPageLoadMeasure();
    dispatch(fetchShopCategoriesRequest());
    dispatch(fetchProductSearchSettingsRequest());
  }, [dispatch, startPageLoadMeasure]);
  useLayoutEffect(updateCategoriesList, [updateCategoriesList]);

  useEffect(() => {
    if (errorTexts) cancelPageLoadMeasure();
  }, [errorTexts, cancelPageLoadMeasure]);

  const refreshCategoriesList = useStaticCallback(() => {
    const isRepeat = Date.now() - lastPull.current < REFRESH_PAUSE_MS;
    lastPull.current = Date.now();
    if (isRepeat || !selectIsAllConfigurablePagesLoaded(store.getState())) return;
    dispatch(refreshShopCategoriesRequest());
  });

  return {
    loading: useRequestLoading(fetchShopCategoriesRequest).loading,
    isRefreshing: useRequestLoading(refreshShopCategoriesRequest).loading,
    categoriesLoadingError: errorTexts,
    updateCategoriesList,
    refreshCategoriesList,
    markCategoriesPageAsLoaded,
  };
}
