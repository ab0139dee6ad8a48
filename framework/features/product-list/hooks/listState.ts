import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { useOwner, useRouteParams } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import { useRequestError } from '@framework/core/requests/useRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useCurrentActions } from '@framework/core/store/byIdHooks';
import { isSearchPage } from '@framework/features/catalogue/model/filters';

import * as actions from '../model/actions';
import { selectCategoryProducts, selectIsProductListLoaded } from '../model/selectors';
import type { ListScope } from '../model/types';

/** The list that the route names, on the list screen and on both filter screens. */
export function useListScope(): ListScope {
  const { categoryId, searchQuery, searchType, searchPromotionId } =
    useRouteParams('productsFilters');
  return useMemo(
    () => ({ categoryId, searchQuery, searchType, searchPromotionId }),
    [categoryId, searchQuery, searchType, searchPromotionId],
  );
}

/** A search stays the same list while it is narrowed to some departments. */
export function useListId(): string {
  const { categoryId, searchQuery = '', searchType, searchPromotionId = '' } = useListScope();
  const place = isSearchPage(searchType, searchQuery) ? SEARCH_CATEGORY_ID : categoryId;
  return useOwner([place, searchQuery, searchPromotionId].join('|'));
}

/** The list actions, bound to the screen's own list. */
export function useListActions(): typeof actions {
  return useCurrentActions(actions, { stateBranchName: 'products', reducerId: useListId() });
}

export function useListProducts() {
  const { searchType, searchQuery } = useListScope();
  const listId = useListId();
  const { fetchProductsRequest } = useListActions();
  const products = useSelector((state: RootState) => selectCategoryProducts(state, listId));
  const isLoaded = useSelector((state: RootState) => selectIsProductListLoaded(state, listId));
  const { loading } = useRequestLoading(fetchProductsRequest);
  const { error } = useRequestError(fetchProductsRequest);

  // When the screen is first drawn, its list is empty, but has not been requested yet.
  const isInitialLoading = loading || (!isLoaded && !error);
  const isEmpty = !isInitialLoading && !error && products.length === 0;
  return {
    products,
    isLoaded,
    isInitialLoading,
    isEmptySearch: isEmpty && isSearchPage(searchType, searchQuery),
  };
}
