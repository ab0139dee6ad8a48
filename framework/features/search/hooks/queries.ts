/*
 * Connects components to the suggested and trending searches in the store. Suggestions belong to
 * one owner: the request, the selector and the clearing share the same `reducerId`, so two mounted
 * screens don't overwrite each other. Trending searches are one list for all callers.
 */
import { useCallback, useEffect, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useOwner } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';

import * as actions from '../model/actions';
import {
  selectExcludedCategoriesSuggestedResults,
  selectTrendingSearches,
} from '../model/selectors';

export function useSuggestedResults() {
  const dispatch = useDispatch();
  const reducerId = useOwner();
  const suggestedResults = useSelector((state: RootState) =>
    selectExcludedCategoriesSuggestedResults(state, reducerId),
  );

  const handleSuggestedResults = useCallback(
    (text: string) => void dispatch(actions.fetchSuggestedResultsRequest(text, { reducerId })),
    [dispatch, reducerId],
  );
  // Does nothing on mount. On unmount, or when the owner changes, it removes the owner's entry,
  // after which the reducer ignores a late answer.
  useEffect(
    () => () => void dispatch(actions.clearSuggestedResults(undefined, { reducerId })),
    [dispatch, reducerId],
  );

  return { suggestedResults, handleSuggestedResults };
}

/**
 * A refetch with earlier searches in the store shows those and no loader, because loading counts
 * only while the list is empty.
 */
export function useTrendingSearches(areShown = true) {
  const dispatch = useDispatch();
  const trendingSearches = useSelector(selectTrendingSearches);
  const { loading } = useRequestLoading(actions.fetchTrendingSearchesRequest);

  useLayoutEffect(() => {
    // Requests again each time `areShown` turns from false to true.
    if (areShown) dispatch(actions.fetchTrendingSearchesRequest());
  }, [dispatch, areShown]);

  // The loader also covers what stands beside the searches, such as the message that nothing was found.
  const isWaiting = useBriefly(loading && trendingSearches.length === 0);
  return { trendingSearches, areTrendingSearchesLoading: isWaiting };
}
