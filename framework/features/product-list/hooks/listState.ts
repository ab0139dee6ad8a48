import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { useRouteParams } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import { useRequestError } from '@framework/core/requests/useRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { isSearchPage } from '@framework/features/catalogue/model/filters';

import { fetchProductsRequest } from '../model/actions';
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

export function useListProducts() {
  const { categoryId, searchType, searchQuery } = useListScope();
  const products = useSelector((state: RootState) => selectCategoryProducts(state, categoryId));
  const isLoaded = useSelector((state: RootState) => selectIsProductListLoaded(state, categoryId));
  const { loading } = useRequestLoading(fetchProductsRequest);
  const { error } = useRequestError(fetchProductsRequest);

  // All lists share the request's state, so another list's answer may have ended it.
  const isInitialLoading = loading || (!isLoaded && !error);
  const isEmpty = !isInitialLoading && !error && products.length === 0;
  return {
    products,
    isInitialLoading,
    isEmptySearch: isEmpty && isSearchPage(searchType, searchQuery),
  };
}
