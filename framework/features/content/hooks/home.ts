/*
 * Supplies the home screen with its department tabs, its load timing and its notice of a changed
 * country. The selected tab index lives in the store, and the settings of the page to show are
 * derived from it, so a tab press goes out as an action and comes back as new settings. The timing
 * hook and the country hook depend neither on the tabs nor on each other.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { setIsCountryJustChanged } from '@framework/core/app/actions';
import {
  selectIsCountryJustChanged,
  selectIsInitialSetupCompleted,
} from '@framework/core/app/selectors';
import {
  homeCategoriesPageLayoutPrefix,
  type ConfigurablePageSettings,
} from '@framework/core/constants/content';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestError } from '@framework/core/requests/useRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { noop } from '@framework/core/toggles/idle';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  startMeasureFlowPerformance,
} from '@framework/features/analytics/model/actions';
import {
  changeSelectedRootCategoryIndex,
  fetchShopCategoriesRequest,
} from '@framework/features/catalogue/model/actions';
import { HOME_CATEGORIES_PAGE_LAYOUT } from '@framework/features/catalogue/model/categoryPages';
import {
  selectRootShopCategories,
  selectSelectedRootCategoryIndex,
} from '@framework/features/catalogue/model/selectors';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { confirmation } from '@framework/ui/utils/notices';

import { fetchConfigurablePageStructureRequest } from '../model/actions';

/** The department tabs of the home page, each with a page of its own. */
export function useConfigurationPageSuperCategoriesData() {
  const dispatch = useDispatch();
  const roots = useSelector(selectRootShopCategories);
  const selectedRootCategoryIndex = useSelector(selectSelectedRootCategoryIndex);
  const { sendSuperCategoryClickEvent } = useHook('useSuperCategoryAnalytics')();

  // While the departments are missing the index finds nothing, and the settings below become null
  // instead of pointing at a page without a path. With a path of `beauty`, the page url is the
  // shared prefix followed by `beauty`.
  const path = roots[selectedRootCategoryIndex]?.url_path;
  const settings: ConfigurablePageSettings | null = path
    ? {
        url: homeCategoriesPageLayoutPrefix + path,
        dyRecommendationsFetchType: '',
        dyPageLayoutChoiceSelectorName: HOME_CATEGORIES_PAGE_LAYOUT,
      }
    : null;

  const { loading } = useRequestLoading(fetchShopCategoriesRequest);
  const { errorTexts } = useOnRequestError(fetchShopCategoriesRequest, '');
  // The shop tab loads the departments too. Neither its loader nor its failure may replace the page here.
  const hasTabs = roots.length > 0;

  return {
    loading: loading && !hasTabs,
    errorTexts: hasTabs ? null : errorTexts,
    tabImages: useMemo(() => roots.map(({ imageUrl = '' }) => imageUrl), [roots]),
    tabLabels: useMemo(() => roots.map(({ title }) => decodeHTMLEntities(title)), [roots]),
    selectedRootCategoryIndex,
    configurableHomeScreenBySuperCategoriesSettings: settings,
    handleRootCategoryTabIndexChange: useStaticCallback((index: number) => {
      // The event gets the pressed index directly, so it does not depend on when this component
      // renders with the new selection.
      dispatch(changeSelectedRootCategoryIndex(index));
      sendSuperCategoryClickEvent(index);
    }),
    updateCategoriesList: useStaticCallback(() => {
      dispatch(
        fetchShopCategoriesRequest({ dyPageLayoutChoiceSelectorName: HOME_CATEGORIES_PAGE_LAYOUT }),
      );
    }),
  };
}

export function useHomePageMeasurePerformance() {
  const dispatch = useDispatch();
  const { error } = useRequestError(fetchConfigurablePageStructureRequest);

  // Memoised because the layout effect below depends on it. A new object on each render would
  // start the measurement again each time.
  const measure = useMemo(
    () => ({
      startMeasureFlows: () => void dispatch(startMeasureFlowPerformance('HomePageVisible')),
      onMinPageContentReady: () =>
        void dispatch(markFlowPerformanceMetricAsCompleted('home_page_visible_part_loaded')),
      onFullPageContentReady: noop,
    }),
    [dispatch],
  );

  // Layout effects run before passive ones, so on mount the flow has started before the effect
  // below can cancel it.
  useLayoutEffect(() => measure.startMeasureFlows(), [measure]);
  useEffect(() => {
    // A failed structure request may mean that the visible part never reports itself ready, so the
    // flow is cancelled instead of being left open.
    if (error) dispatch(cancelMeasureFlowPerformance('HomePageVisible'));
  }, [dispatch, error]);

  return measure;
}

/** Confirms a change of country on the home page, once the new market has loaded. */
export function useHomePageLogic() {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const isCountryJustChanged = useSelector(selectIsCountryJustChanged);
  const isMarketLoaded = useSelector(selectIsInitialSetupCompleted);
  const snackBarProps = useSnackbar();
  const { show } = snackBarProps;

  // The effect runs on focus, and again while focused when one of the dependencies changes. The
  // country flag and the loaded market may therefore arrive in either order, and the later one
  // brings up the notice.
  useFocusEffect(
    useCallback(() => {
      if (!isCountryJustChanged || !isMarketLoaded) return;
      // Clearing the flag makes the next run return early, so one change of country is confirmed
      // once and not at every later focus.
      dispatch(setIsCountryJustChanged(false));
      show(confirmation(t('myDetails.notification')));
    }, [dispatch, isCountryJustChanged, isMarketLoaded, show, t]),
  );

  return { snackBarProps };
}
