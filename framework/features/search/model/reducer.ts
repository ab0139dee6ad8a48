import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import { prepareRecentSearches } from './queries';
import type { SearchQueryItem, SuggestedResult } from './types';

interface SearchState {
  /** Newest first. */
  recentSearches: (SearchQueryItem | string)[];
  suggestedResults: SuggestedResult[];
  trendingSearches: string[];
  isPLPTutorialCompleted: boolean;
  isPLPTutorialCancelled: boolean;
}

const initialState: SearchState = {
  recentSearches: [],
  suggestedResults: [],
  trendingSearches: [],
  isPLPTutorialCompleted: false,
  isPLPTutorialCancelled: false,
};

export const search = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.addRecentSearch, (state, { payload }) => {
      if (!payload.query.trim()) return;
      const earlier = prepareRecentSearches(state.recentSearches);
      state.recentSearches = [payload, ...earlier.filter(({ id }) => id !== payload.id)];
    })
    .addCase(actions.clearRecentSearches, (state) => {
      state.recentSearches = [];
    })
    .addCase(actions.fetchSuggestedResultsSuccess, (state, { payload }) => {
      state.suggestedResults = payload;
    })
    .addCase(actions.clearSuggestedResults, (state) => {
      state.suggestedResults = [];
    })
    .addCase(actions.fetchTrendingSearchesSuccess, (state, { payload }) => {
      state.trendingSearches = payload;
    })
    .addCase(actions.isPLPTutorialCompleted, (state, { payload }) => {
      state.isPLPTutorialCompleted = payload;
    })
    .addCase(actions.isPLPTutorialCancelled, (state, { payload }) => {
      state.isPLPTutorialCancelled = payload;
    }),
);
