/*
 * Holds the steps shared by the filter screens: editing the pending choice, applying it, and
 * naming the results button by the product count. Edits request only a count, while applying
 * requests the products.
 */
import { useMemo } from 'react';
import type { Action } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { useLocale } from '@framework/services/hooks';

import type { OfOption } from '../model/actions';
import { selectFilteredProductsCount } from '../model/filterSelectors';
import type { ListScope } from '../model/types';
import { useListActions, useListId } from './listState';

/** What both filter screens do with the choice being edited. */
export function usePendingChoice(scope: ListScope) {
  const dispatch = useDispatch();
  const actions = useListActions();
  // The object keeps its identity only as long as scope does, and effects elsewhere depend on it.
  return useMemo(
    () => ({
      /** Every change is followed by a new count. */
      change: (edit: Action, selectedFilter?: OfOption) => {
        // The edit goes first, so the count request starts from a store that already holds it.
        dispatch(edit);
        dispatch(actions.fetchProductsFiltersMetaRequest({ ...scope, selectedFilter }));
      },
      apply: () => {
        dispatch(actions.applySelectedFilters());
        dispatch(actions.fetchProductsRequest(scope));
      },
    }),
    [dispatch, actions, scope],
  );
}

export function useResultsTitle(): string {
  const { t } = useLocale();
  const productsCount = useSelector(selectFilteredProductsCount(useListId()));
  // Tests for null, not falsiness, so a count of 0 is still shown as a number.
  return productsCount === null
    ? t('productFilters.button.showResults')
    : t('productFilters.button.results', { productsCount, count: productsCount });
}
