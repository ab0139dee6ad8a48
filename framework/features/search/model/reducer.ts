/*
 * Stores recent searches, suggestions by screen, trending searches and two tutorial flags. A
 * screen's suggestions have a life cycle: a request opens the entry, a success fills it only while
 * it is open, and clearing removes it. Recent searches may still hold plain texts, so the cases
 * that build on the old list convert it first.
 */
import { createReducer } from '@reduxjs/toolkit';

import type { RequestMeta } from '@framework/core/store/actions';
import { setLanguage } from '@framework/core/user/actions';

import * as actions from './actions';
import { createSearchQueryItem, prepareRecentSearches } from './queries';
import type { SearchQueryItem, SuggestedResult } from './types';

interface SearchState {
  /** Newest first. */
  recentSearches: (SearchQueryItem | string)[];
  /** By search screen. */
  suggestedResults: Partial<Record<string, SuggestedResult[]>>;
  trendingSearches: string[];
  isPLPTutorialCompleted: boolean;
  isPLPTutorialCancelled: boolean;
}

const initialState: SearchState = {
  recentSearches: [],
  suggestedResults: {},
  trendingSearches: [],
  isPLPTutorialCompleted: false,
  isPLPTutorialCancelled: false,
};

/**
 * Requests, answers and clearing must all use this key, or an answer would miss the entry opened
 * for it.
 */
const screenOf = (meta?: RequestMeta) => String(meta?.reducerId);

export const search = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.addRecentSearch, (state, { payload }) => {
      if (!payload.query.trim()) return;
      const earlier = prepareRecentSearches(state.recentSearches);
      // A repeated search moves to the front instead of appearing twice: adding b to a, b, c gives
      // b, a, c.
      state.recentSearches = [payload, ...earlier.filter(({ id }) => id !== payload.id)];
    })
    .addCase(actions.clearRecentSearches, (state) => {
      state.recentSearches = [];
    })
    .addCase(setLanguage, (state) => {
      // A category is known by its name, which finds nothing in another language.
      const queries = prepareRecentSearches(state.recentSearches).map(({ query }) => query);
      // Without categories, "bra" and "bra" in "Lingerie > Bras" become equal. The set keeps the
      // first, so the order stays newest first.
      state.recentSearches = [...new Set(queries)].map((query) => createSearchQueryItem(query));
    })
    .addCase(actions.fetchSuggestedResultsRequest, (state, { meta }) => {
      // Leaves existing suggestions in place, so they remain readable while the next ones load.
      state.suggestedResults[screenOf(meta)] ??= [];
    })
    .addCase(actions.fetchSuggestedResultsSuccess, (state, { payload, meta }) => {
      const screen = screenOf(meta);
      // An empty list is truthy, so a newly opened entry passes; one cleared in the meantime
      // doesn't, and its late answer is dropped.
      if (state.suggestedResults[screen]) state.suggestedResults[screen] = payload;
    })
    .addCase(actions.clearSuggestedResults, (state, { meta }) => {
      delete state.suggestedResults[screenOf(meta)];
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
