/*
 * Defines the actions through which the search hooks and the reducer talk. `requestActions` makes
 * a request, success and failure creator from one name; its type arguments are the payloads of the
 * request and of the success.
 */
import { createAction } from '@reduxjs/toolkit';

import { metaAction, requestActions } from '@framework/core/store/actions';

import type { SearchQueryItem, SuggestedResult } from './types';

export const addRecentSearch = createAction<SearchQueryItem>('ADD_RECENT_SEARCH');
export const clearRecentSearches = createAction('CLEAR_RECENT_SEARCHES');

/**
 * Success says whether a redirect was handled, and carries no products.
 */
export const [fetchSearchResultsRequest, fetchSearchResultsSuccess, fetchSearchResultsFailure] =
  requestActions<{ searchQuery: string }, { isRedirectHandled: boolean }>('FETCH_SEARCH_RESULTS');

/** Each search screen has its own suggestions, under its owner as `reducerId`. */
export const [
  fetchSuggestedResultsRequest,
  fetchSuggestedResultsSuccess,
  fetchSuggestedResultsFailure,
] = requestActions<string, SuggestedResult[]>('FETCH_SUGGESTED_RESULTS');
/**
 * Takes meta as its second argument, so callers pass `undefined` as the payload to reach it.
 */
export const clearSuggestedResults = metaAction('CLEAR_SUGGESTED_RESULTS');

export const [
  fetchTrendingSearchesRequest,
  fetchTrendingSearchesSuccess,
  fetchTrendingSearchesFailure,
] = requestActions<void, string[]>('FETCH_TRENDING_SEARCHES');

export const isPLPTutorialCompleted = createAction<boolean>('IS_PLP_TUTORIAL_COMPLETED');
export const isPLPTutorialCancelled = createAction<boolean>('IS_PLP_TUTORIAL_CANCELLED');
