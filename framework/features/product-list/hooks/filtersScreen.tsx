/*
 * Drives the filters screen of a product list: its rows and buttons, its navigation header and its
 * analytics events. Mounting dispatches initSelectedFilters, and edits then go through
 * usePendingChoice, which also requests a new product count. The pending choice lives in the store
 * under the list's id, so the rows, the header's clear button and the events read the same data.
 * The results button applies that choice before it closes the screen, because unmounting resets
 * it. On closing, the header hook compares the pending choice with the applied one and decides
 * whether the filters need loading again.
 */
import { useLayoutEffect, useMemo } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useAtom, useHook, type RootState } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import {
  createFilterSearchProductPayload,
  createSortSearchProductPayload,
} from '@framework/features/analytics/model/payloads/search';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { fetchProductSearchSettingsRequest } from '@framework/features/catalogue/model/actions';
import { isSearchPage, SORT_BY_ID } from '@framework/features/catalogue/model/filters';
import {
  selectProductSearchSettings,
  selectProductSortOptionsLoaded,
} from '@framework/features/catalogue/model/searchSettings';
import { useLocale } from '@framework/services/hooks';

import { getFilterTitle } from '../model/filters';
import {
  selectCategoryAppliedFiltersOptions,
  selectCategoryProductsFilters,
  selectCategorySelectedFilterOptions,
} from '../model/filterSelectors';
import type { FilterRow, ListScope } from '../model/types';
import { useListActions, useListId } from './listState';
import { usePendingChoice, useResultsTitle } from './pendingChoice';

/**
 * The returned senders close over the sort, filters and settings of the current render. A dispatch
 * made just before a call therefore does not change what that call reports.
 */
export function useProductFilterOptionsAnalytics({ searchQuery, searchType }: ListScope) {
  const send = useSendAnalyticsEvent();
  const listId = useListId();
  // An explicit searchType wins. Without one, a query such as "shoes" selects the 'srp' settings,
  // while a missing or empty query selects 'plp'.
  const settings = useSelector((state: RootState) =>
    selectProductSearchSettings(state, searchType ?? (searchQuery ? 'srp' : 'plp')),
  );
  // Sorting is stored beside the filters under its own key. Taking it out here keeps it from being
  // counted or sent as a filter, and the empty default covers a list with no sort chosen.
  const { [SORT_BY_ID]: sort = [], ...filters } = useSelector((state: RootState) =>
    selectCategorySelectedFilterOptions(state, { listId }),
  );

  return {
    sortProudctEvent: () => {
      if (sort.length === 0) return;
      send({ name: 'e_sort', data: createSortSearchProductPayload(sort, settings) });
    },
    filterProudctEvent: () => {
      // Counts options, not keys: { color: [], size: [] } flattens to nothing and sends no event,
      // while { color: ['a', 'b'], size: ['c'] } flattens to three and does.
      if (Object.values(filters).flat().length === 0) return;
      send({ name: 'e_filter', data: createFilterSearchProductPayload(filters, settings) });
    },
  };
}

export function useProductFiltersData(scope: ListScope) {
  const dispatch = useDispatch();
  const listId = useListId();
  const actions = useListActions();
  const navigation = useAppNavigation();
  const { analyticsMetadata } = useRouteParams('productsFilters');
  const choice = usePendingChoice(scope);
  const analytics = useHook('useProductFilterOptionsAnalytics')(scope);
  const rows = useSelector((state: RootState) => selectCategoryProductsFilters(state, listId));
  const hasSettings = useSelector(
    selectProductSortOptionsLoaded(
      isSearchPage(scope.searchType, scope.searchQuery) ? 'srp' : 'plp',
    ),
  );
  const filtersRequest = useRequestLoading(actions.fetchProductsFiltersRequest);
  const settingsRequest = useRequestLoading(fetchProductSearchSettingsRequest);
  const { errorTexts: filtersError, clearError } = useOnRequestError(
    actions.fetchProductsFiltersRequest,
    '',
  );
  const { errorTexts: settingsError } = useOnRequestError(fetchProductSearchSettingsRequest, '');

  // The effect depends on choice, which is rebuilt whenever the scope object changes identity.
  // Callers must pass a memoised scope, or a plain rerender would reset the pending choice and
  // start it over.
  useLayoutEffect(() => {
    // The request that this screen sent as it last closed may have failed since.
    clearError();
    // Going through change, not a bare dispatch, also requests the count for the choice the screen
    // opens with.
    choice.change(actions.initSelectedFilters());
    return () => void dispatch(actions.resetSelectedFilters());
  }, [dispatch, actions, clearError, choice]);

  return {
    filters: useMemo(
      () =>
        rows.map((row) => ({
          ...row,
          selectedOptionsTitles: row.selectedOptionsTitles.map((title) =>
            getFilterTitle({ title, filterId: row.id }),
          ),
        })),
      [rows],
    ),
    buttonTitle: useResultsTitle(),
    buttonTestID: 'show-results',
    isLoading: filtersRequest.loading || settingsRequest.loading,
    error: filtersError ?? (hasSettings ? null : settingsError),
    // The settings are requested again only while they are missing, but the filters are requested
    // on each press. This matches the error above, which ignores a settings failure once settings
    // are loaded.
    onTryAgainPress: () => {
      if (!hasSettings) dispatch(fetchProductSearchSettingsRequest());
      dispatch(actions.fetchProductsFiltersRequest(scope));
    },
    onFilterPress: (filter: FilterRow) =>
      navigation.navigate('productsSpecificFilter', {
        ...scope,
        owner: listId,
        analyticsMetadata,
        filter,
      }),
    onButtonPress: useStaticCallback(() => {
      // Applying has to come before goBack, since unmounting this screen dispatches
      // resetSelectedFilters.
      choice.apply();
      analytics.filterProudctEvent();
      analytics.sortProudctEvent();
      navigation.goBack();
    }),
  };
}

export function useProductFiltersNavigationHeader(scope: ListScope): void {
  const store = useStore<RootState>();
  const navigation = useAppNavigation();
  const HeaderButton = useAtom('HeaderButton');
  const { t } = useLocale();
  const listId = useListId();
  const { resetSelectedFilters } = useListActions();
  const choice = usePendingChoice(scope);
  const pending = useSelector((state: RootState) =>
    selectCategorySelectedFilterOptions(state, { listId }),
  );
  // Looks at keys alone, so a filter that is present with an empty option list still counts as
  // pending.
  const hasPending = Object.keys(pending).length > 0;

  const clear = useStaticCallback(() => choice.change(resetSelectedFilters()));
  // A choice that was not applied has still narrowed the stored filters. The list's chips take their
  // titles from these, and the next choice its options, so they are loaded for the applied choice again.
  const restoreFilters = useStaticCallback(() => {
    // Reads the store directly, because this runs while the screen closes and needs the state of
    // that moment, not that of the last render.
    const state = store.getState();
    const edited = selectCategorySelectedFilterOptions(state, { listId });
    const applied = selectCategoryAppliedFiltersOptions(state, { listId });
    // An empty pending choice, or one equal to the applied choice, needs no request. With { color:
    // ['red'] } pending and nothing applied the two differ, so the choice is reset and the count
    // request goes out again.
    if (Object.keys(edited).length > 0 && !isDeepEqual(edited, applied)) clear();
  });
  // The function is returned, not called, so nothing happens on mounting and it runs as the
  // cleanup. It has to read the pending options before the cleanup in useProductFiltersData
  // dispatches resetSelectedFilters.
  useLayoutEffect(() => restoreFilters, [restoreFilters]);

  useLayoutEffect(() => {
    navigation.setOptions({
      title: t('navigation.productsFilters'),
      headerLeft: () => (
        <HeaderButton testID="crossButton" name="Cross" onPress={() => navigation.goBack()} />
      ),
      // With nothing pending this yields false, which React draws as nothing. The effect lists
      // hasPending as a dependency so that the button comes and goes with the choice.
      headerRight: () =>
        hasPending && (
          <HeaderButton
            testID="clearButton"
            text={t('productFilters.button.clear')}
            onPress={clear}
          />
        ),
    });
  }, [navigation, HeaderButton, t, hasPending, clear]);
}
