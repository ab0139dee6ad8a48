/*
 * Loads the departments and search settings when the tab mounts, and tells the screen what to show
 * meanwhile. The request state comes back from the store and is split in two: `loading` and
 * `categoriesLoadingError` soften once departments exist, while `arePagesLoading` and `pagesError`
 * report the request as it is. A failed load is remembered in a ref and repeated when the screen
 * gets focus again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useWasSeen } from '@framework/core/navigation/useWasSeen';
import { useHook, type RootState } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsAllConfigurablePagesLoaded } from '@framework/features/content/model/selectors';

import {
  fetchShopCategoriesRequest,
  refreshShopCategoriesRequest,
  fetchProductSearchSettingsRequest,
} from '../model/actions';
import { selectRootShopCategories } from '../model/selectors';

const REFRESH_PAUSE_MS = 1000;

export function useCategoriesLoading() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const { startPageLoadMeasure, cancelPageLoadMeasure, markCategoriesPageAsLoaded } = useHook(
    'useProductCategoriesPerformanceMeasure',
  )();
  const { errorTexts } = useOnRequestError(fetchShopCategoriesRequest, '');
  const lastPull = useRef(0);
  // A ref, because changing it needs no render and the focus callback must read the latest value.
  const hasFailed = useRef(false);

  const load = useCallback(() => {
    // Cleared before the request, so one failure leads to one reload on focus, unless the load
    // fails again.
    hasFailed.current = false;
    dispatch(fetchShopCategoriesRequest());
    dispatch(fetchProductSearchSettingsRequest());
  }, [dispatch]);
  const updateCategoriesList = useCallback(() => {
    startPageLoadMeasure();
    load();
  }, [load, startPageLoadMeasure]);
  useLayoutEffect(updateCategoriesList, [updateCategoriesList]);

  // The layout effect has dispatched the load before this effect runs on mount. The loading state
  // is therefore read from the store, since the value from the render would still be the one
  // before that dispatch.
  useEffect(() => {
    if (!errorTexts) return;
    cancelPageLoadMeasure();
    // The first load here may begin with the error that home's load has left in the store.
    hasFailed.current = !selectIsRequestLoading(fetchShopCategoriesRequest)(store.getState());
  }, [errorTexts, cancelPageLoadMeasure, store]);

  const refreshCategoriesList = useStaticCallback(() => {
    // Each pull restarts the pause, even one that is ignored. With pulls at 0, 800 and 1600 ms,
    // the second and third both come 800 ms after the one before, so just the first refreshes.
    const isRepeat = Date.now() - lastPull.current < REFRESH_PAUSE_MS;
    lastPull.current = Date.now();
    if (isRepeat || !selectIsAllConfigurablePagesLoaded(store.getState())) return;
    dispatch(refreshShopCategoriesRequest());
  });

  // After a failure, home may have loaded the departments, but not the pages that this tab shows.
  const loadAfterFailure = useStaticCallback(() => {
    // Calls `load` and not `updateCategoriesList`, so a reload on focus starts no new load time
    // measure.
    if (hasFailed.current) load();
  });
  useFocusEffect(useCallback(() => loadAfterFailure(), [loadAfterFailure]));

  // Home loads the departments too, so they may be there although the load of this tab has failed.
  const hasDepartments = useSelector(selectRootShopCategories).length > 0;
  const { loading } = useRequestLoading(fetchShopCategoriesRequest);
  const isLoadingBriefly = useBriefly(loading);
  const wasSeen = useWasSeen(!isLoadingBriefly);

  return {
    loading: hasDepartments ? isLoadingBriefly && !wasSeen : loading,
    isRefreshing: useRequestLoading(refreshShopCategoriesRequest).loading,
    categoriesLoadingError: hasDepartments ? null : errorTexts,
    arePagesLoading: loading,
    pagesError: errorTexts,
    updateCategoriesList,
    refreshCategoriesList,
    markCategoriesPageAsLoaded,
  };
}
