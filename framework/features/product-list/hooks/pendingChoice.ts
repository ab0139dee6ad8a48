import { useMemo } from 'react';
import type { Action } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { useLocale } from '@framework/services/hooks';

import * as actions from '../model/actions';
import { selectFilteredProductsCount } from '../model/filterSelectors';
import type { ListScope } from '../model/types';

/** What both filter screens do with the choice being edited. */
export function usePendingChoice(scope: ListScope) {
  const dispatch = useDispatch();
  return useMemo(
    () => ({
      /** Every change is followed by a new count. */
      change: (edit: Action, selectedFilter?: actions.OfOption) => {
        dispatch(edit);
        dispatch(actions.fetchProductsFiltersMetaRequest({ ...scope, selectedFilter }));
      },
      apply: () => {
        dispatch(actions.applySelectedFilters({ categoryId: scope.categoryId }));
        dispatch(actions.fetchProductsRequest(scope));
      },
    }),
    [dispatch, scope],
  );
}

export function useResultsTitle(categoryId: string): string {
  const { t } = useLocale();
  const productsCount = useSelector(selectFilteredProductsCount(categoryId));
  return productsCount === null
    ? t('productFilters.button.showResults')
    : t('productFilters.button.results', { productsCount, count: productsCount });
}
