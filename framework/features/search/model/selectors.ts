/*
 * Reads the search state for the hooks. The simple selectors return what is stored, while the two
 * built with `createSelector` convert recent searches and combine suggestions with catalogue,
 * exclusion and language data.
 */
import { selectCategorySearchFacet, selectFacetsToExclude } from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectLanguage } from '@framework/core/user/selectors';
import { selectRootShopCategories } from '@framework/features/catalogue/model/selectors';

import { prepareRecentSearches, prepareSuggestedResults } from './queries';
import type { SuggestedResult } from './types';

/**
 * One shared array, because a new `[]` on each call would look like changed data to `useSelector`
 * and to the derived selector.
 */
const NO_RESULTS: SuggestedResult[] = [];

export const selectSuggestedResults = (state: RootState, screen: string) =>
  state.search.suggestedResults[screen] ?? NO_RESULTS;
export const selectTrendingSearches = (state: RootState) => state.search.trendingSearches;
export const selectIsPLPTutorialCompleted = (state: RootState) =>
  state.search.isPLPTutorialCompleted;
export const selectIsPLPTutorialCancelled = (state: RootState) =>
  state.search.isPLPTutorialCancelled;

/**
 * The conversion maps to a new array, so it is memoised on the stored list.
 */
export const selectRecentSearches = createSelector(
  (state: RootState) => state.search.recentSearches,
  prepareRecentSearches,
);

/**
 * The input selectors must stay in the order of the parameters below. The screen passed by the
 * caller is used by the first of them.
 */
export const selectExcludedCategoriesSuggestedResults = createSelector(
  [
    selectSuggestedResults,
    selectRootShopCategories,
    selectFacetsToExclude,
    selectLanguage,
    selectCategorySearchFacet,
  ],
  (suggestedResults, rootShopCategories, facetsToExclude, language, id) =>
    prepareSuggestedResults({
      suggestedResults,
      rootShopCategories,
      facetsToExclude,
      language,
      id,
    }),
);
