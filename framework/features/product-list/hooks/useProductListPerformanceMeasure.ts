/*
 * Measures how long a list takes to become usable and reports each run once. The caller starts a
 * run, and the first outcome ends it: swatches that came with the first page, swatches from the
 * details request, a failed request, or the screen closing. Whatever comes after that is ignored
 * until the next start.
 */
import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  startMeasureFlowPerformance,
} from '@framework/features/analytics/model/actions';

import { useListActions, useListScope } from './listState';

const SEARCH_TIMING = {
  flow: 'SearchListPageWithSwatches',
  metric: 'search_list_page_with_swatches_loaded',
} as const;
const CATEGORY_TIMING = {
  flow: 'ProductListPageWithSwatches',
  metric: 'product_list_page_with_swatches_loaded',
} as const;

/** Times a list from its load until its first cards have their swatches. */
export function useProductListPerformanceMeasure() {
  const dispatch = useDispatch();
  const { fetchPlpProductsDetailsRequest, fetchProductsRequest } = useListActions();
  const { searchQuery, searchPromotionId } = useListScope();
  // A promotion list counts as a search, even without a query.
  const { flow, metric } = searchQuery || searchPromotionId ? SEARCH_TIMING : CATEGORY_TIMING;
  const hasEnded = useRef(false);

  // The guard makes the first outcome win. Closing the screen after a completed run, for instance,
  // calls `cancel`, which then dispatches nothing.
  const end = (action: Action) => {
    if (!hasEnded.current) dispatch(action);
    hasEnded.current = true;
  };
  const complete = () => end(markFlowPerformanceMetricAsCompleted(metric));
  const cancel = useStaticCallback(() => end(cancelMeasureFlowPerformance(flow)));

  // The first card stands for the page. If it has no swatches yet, or the page is empty, the run
  // stays open for the details request or a cancel.
  useOnRequestSuccess(fetchProductsRequest, ({ productData }) => {
    if (productData.items[0]?.swatchesLoaded) complete();
  });
  useOnRequestSuccess(fetchPlpProductsDetailsRequest, complete);
  useOnRequestError(fetchProductsRequest, '', cancel, false);
  useOnRequestError(fetchPlpProductsDetailsRequest, '', cancel, false);
  // Returns `cancel` as the cleanup. With a stable `cancel` it runs only when the screen closes,
  // and a changing one would cancel runs halfway.
  useEffect(() => cancel, [cancel]);

  return {
    startPageListLoadMeasure: () => {
      // Must be cleared for each run, or the outcome of a second load would be swallowed by the
      // guard.
      hasEnded.current = false;
      dispatch(startMeasureFlowPerformance(flow));
    },
  };
}
