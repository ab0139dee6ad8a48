import { useCallback, useEffect, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useRequestLoading } from '@framework/core/requests/useRequestLoading';

import * as actions from '../model/actions';
import {
  selectExcludedCategoriesSuggestedResults,
  selectTrendingSearches,
} from '../model/selectors';

export function useSuggestedResults() {
  const dispatch = useDispatch();
  const suggestedResults = useSelector(selectExcludedCategoriesSuggestedResults);

  const handleSuggestedResults = useCallback(
    (text: string) => void dispatch(actions.fetchSuggestedResultsRequest(text)),
    [dispatch],
  );
  useEffect(() => () => void dispatch(actions.clearSuggestedResults()), [dispatch]);

  return { suggestedResults, handleSuggestedResults };
}

export function useTrendingSearches() {
  const dispatch = useDispatch();
  const trendingSearches = useSelector(selectTrendingSearches);
  const { loading } = useRequestLoading(actions.fetchTrendingSearchesRequest);

  useLayoutEffect(() => void dispatch(actions.fetchTrendingSearchesRequest()), [dispatch]);

  return { trendingSearches, areTrendingSearchesLoading: loading };
}
