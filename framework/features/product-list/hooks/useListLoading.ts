import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import {
  clearAlgoliaAttributes,
  setAlgoliaAttributes,
} from '@framework/features/analytics/model/actions';
import { selectAlgoliaAttributes } from '@framework/features/analytics/model/selectors';
import type { AlgoliaAttributes } from '@framework/features/analytics/model/types';

import { selectIsProductListLoaded } from '../model/selectors';
import { useListActions, useListId, useListScope } from './listState';

/** Search insights are about the list in view, so a list sets its attributes again when it is uncovered. */
function useInsightsAttributes(listId: string) {
  const store = useStore<RootState>();
  const own = useRef<AlgoliaAttributes>(null);

  useFocusEffect(
    useCallback(() => {
      // If the shopper left this list before its first page came, the stored attributes were not its own.
      if (own.current?.listId === listId) store.dispatch(setAlgoliaAttributes(own.current));
      return () => {
        own.current = selectAlgoliaAttributes(store.getState());
      };
    }, [store, listId]),
  );
  useLayoutEffect(() => () => void store.dispatch(clearAlgoliaAttributes()), [store]);
}

/** Loads the first page whenever the route asks for another list. Returns the reload. */
export function useListLoading(onReload: () => void): () => void {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const params = useRouteParams('productList');
  const scope = useListScope();
  const listId = useListId();
  const list = useListActions();
  const { startPageListLoadMeasure } = useHook('useProductListPerformanceMeasure')();
  useInsightsAttributes(listId);

  const reload = useStaticCallback(() => {
    const isNarrowed = Boolean(scope.searchQuery) && scope.categoryId !== SEARCH_CATEGORY_ID;
    // The chips offer all departments of a search, and stay once they are there.
    const lacksChips = isNarrowed && !selectIsProductListLoaded(store.getState(), listId);
    startPageListLoadMeasure();
    onReload();
    dispatch(
      list.fetchProductsRequest({
        ...scope,
        searchDyProductsData: params.searchDyProductsData,
        shouldLoadCategories: params.navigateFromLink,
        isSearchWithPreselectedCategoryId: lacksChips,
      }),
    );
  });

  const { preselectedAppliedFilterOptions: filters, searchDyProductsData } = params;
  useLayoutEffect(() => {
    dispatch(list.initProductCategoryStore());
    if (filters) dispatch(list.preselectAppliedProductsFilterOption({ filters }));
    return () => void dispatch(list.resetProductsState());
  }, [dispatch, list, filters, searchDyProductsData]);
  useLayoutEffect(reload, [reload, list, scope, filters, searchDyProductsData]);

  return reload;
}
