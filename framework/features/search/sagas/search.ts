/*
 * Does the search feature's network work: suggestions, trending searches, and the check whether a
 * query leads to a link. Each of the three fetching sagas first obtains a sort order, then calls
 * the network service, and ends in a success or failure action. They call the sort saga through
 * the registry rather than directly, so a replacement registered there takes effect here too.
 */
import { call, delay, put, race, select } from 'typed-redux-saga';

import { patience } from '@framework/core/constants/patience';
import { navigationService } from '@framework/core/navigation/navigationService';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { selectProductDefaultSortOption } from '@framework/features/catalogue/model/searchSettings';
import { loadSearchSettings } from '@framework/features/catalogue/shared/loadSearchSettings';
import type { SearchType } from '@framework/services/api/catalogue.types';
import { injectLinkingService, injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import {
  prepareSearchQueriesForSuggestion,
  prepareSearchQueriesForTrending,
  prepareSearchType,
} from '../model/queries';

/**
 * The selector runs after the wait, so it reads the sort order from whatever settings the store
 * holds by then.
 */
export function* getSearchSortBySaga(searchType: SearchType): Saga<string> {
  yield* awaitBriefly(() => loadSearchSettings(searchType));
  return yield* select(selectProductDefaultSortOption(searchType));
}

export function* fetchSuggestedResultsSaga({
  payload: text,
  meta,
}: ReturnType<typeof actions.fetchSuggestedResultsRequest>): Saga {
  try {
    const sortBy = yield* call(injectSagas().getSearchSortBySaga, 'srp' as const);
    // Blank text makes no request, but still ends in a success with no items, which clears the
    // suggestions of the text before it.
    const { items } = text.trim()
      ? yield* call(injectNetworkService().getSuggestedResults, text, sortBy)
      : { items: [] };
    // The meta of the request goes along with the answer, as it names the screen whose suggestions
    // these are.
    yield* put(
      actions.fetchSuggestedResultsSuccess(prepareSearchQueriesForSuggestion(items ?? []), meta),
    );
  } catch (error) {
    yield* put(actions.fetchSuggestedResultsFailure(error, meta));
  }
}

export function* fetchTrendingSearchesSaga(): Saga {
  try {
    const sortBy = yield* call(injectSagas().getSearchSortBySaga, 'srp' as const);
    // An answer without items counts as an empty list.
    const { items } = yield* call(injectNetworkService().getTrendingSearches, sortBy);
    yield* put(actions.fetchTrendingSearchesSuccess(prepareSearchQueriesForTrending(items ?? [])));
  } catch (error) {
    yield* put(actions.fetchTrendingSearchesFailure(error));
  }
}

/** Only asks whether the query leads to a link; the product list loads the results itself. */
export function* fetchSearchResultSaga({
  payload: { searchQuery },
}: ReturnType<typeof actions.fetchSearchResultsRequest>): Saga {
  // Noted before the first wait, since it is compared after the answer to tell whether the shopper
  // is still on the same screen.
  const screen = navigationService.getScreenKey();
  try {
    const sortBy = yield* call(
      injectSagas().getSearchSortBySaga,
      prepareSearchType({ searchQuery }),
    );
    // Whichever ends first cancels the other. When the delay wins, answer is undefined, so a slow
    // check counts as a query without a link and does not hold up the search.
    const { answer } = yield* race({
      answer: call(injectNetworkService().getSuggestedResults, searchQuery, sortBy),
      isLate: delay(patience.ms),
    });
    const redirectUrl = answer?.redirectUrl;
    // A shopper who has left the search must not be taken to its link.
    const isWaiting = navigationService.getScreenKey() === screen;
    // Not awaited, so the success action goes out without waiting for the link to open.
    if (redirectUrl && isWaiting) void injectLinkingService().handleUrl({ url: redirectUrl });
    // The flag is true for any answer with a link, even when the shopper has left and the link was
    // not opened.
    yield* put(actions.fetchSearchResultsSuccess({ isRedirectHandled: Boolean(redirectUrl) }));
  } catch (error) {
    // Errors from the sort order and from the request both end here, but running out of patience
    // does not.
    yield* put(actions.fetchSearchResultsFailure(error));
  }
}
