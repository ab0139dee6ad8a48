import { useLayoutEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import { clearAlgoliaAttributes } from '@framework/features/analytics/model/actions';
import { isSearchPage } from '@framework/features/catalogue/model/filters';

import * as actions from '../model/actions';
import { selectIsProductListLoaded } from '../model/selectors';
import type { ListScope } from '../model/types';
import { useListScope } from './listState';
import { usePlpHash } from './usePlpHash';

/** An entry lives as long as its screen shows that list. */
function useEntryCleanup({ categoryId, searchQuery, searchType, searchPromotionId }: ListScope) {
  const dispatch = useDispatch();
  const isSearch = isSearchPage(searchType, searchQuery);

  // The "search" entry holds the department chips, so it outlives a narrowing of the same search.
  useLayoutEffect(
    () => () => {
      dispatch(actions.resetL1CategoryFilters());
      if (isSearch) dispatch(actions.resetProductsState({ categoryId: SEARCH_CATEGORY_ID }));
    },
    [dispatch, isSearch, searchQuery],
  );

  useLayoutEffect(() => {
    const reset = () => void dispatch(actions.resetProductsState({ categoryId }));
    const isSharedEntry = categoryId === SEARCH_CATEGORY_ID;
    if (searchQuery || isSharedEntry) reset();
    return isSearch && isSharedEntry ? undefined : reset;
  }, [dispatch, categoryId, isSearch, searchQuery, searchPromotionId]);

  useLayoutEffect(() => () => void dispatch(clearAlgoliaAttributes()), [dispatch]);
}

/** Loads the first page whenever the route asks for another list. Returns the reload. */
export function useListLoading(onReload: () => void): () => void {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const navigation = useAppNavigation<'productList'>();
  const params = useRouteParams('productList');
  const scope = useListScope();
  const hash = usePlpHash(scope.categoryId);
  const { startPageListLoadMeasure } = useHook('useProductListPerformanceMeasure')();

  const reload = useStaticCallback(() => {
    const isNarrowed = Boolean(scope.searchQuery) && scope.categoryId !== SEARCH_CATEGORY_ID;
    const lacksChips =
      isNarrowed && !selectIsProductListLoaded(store.getState(), SEARCH_CATEGORY_ID);
    startPageListLoadMeasure();
    onReload();
    dispatch(
      actions.fetchProductsRequest({
        ...scope,
        searchDyProductsData: params.searchDyProductsData,
        shouldLoadCategories: params.navigateFromLink,
        isSearchWithPreselectedCategoryId: params.isSearchWithPreselectedCategoryId || lacksChips,
      }),
    );
    if (params.isSearchWithPreselectedCategoryId) {
      navigation.setParams({ isSearchWithPreselectedCategoryId: false });
    }
  });

  useEntryCleanup(scope);

  const filters = params.preselectedAppliedFilterOptions;
  useLayoutEffect(() => {
    const { categoryId } = scope;
    dispatch(actions.initProductCategoryStore({ categoryId }));
    if (filters) dispatch(actions.preselectAppliedProductsFilterOption({ categoryId, filters }));
    reload();
  }, [dispatch, reload, scope, filters, hash, params.searchDyProductsData]);

  return reload;
}
