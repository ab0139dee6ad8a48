/*
 * Runs the search screen: it holds the typed text, asks for suggestions as it changes, and records
 * and sends a submitted search. A submission goes to analytics, then to the recent searches, then
 * to the request, and a success pushes the product list. The submitted item is kept apart from the
 * typed text, so the results and a retry use what was sent.
 */
import { useEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';

import * as actions from '../model/actions';
import { selectRecentSearches } from '../model/selectors';
import type { SearchQueryItem } from '../model/types';

/** Sends a search and opens its results, whatever has been typed in the meantime. */
function useSubmittedSearch() {
  const navigation = useAppNavigation();
  // Null until the first submission, which is why the success handler and the retry both check it.
  // As a ref it can change without a render.
  const submitted = useRef<SearchQueryItem>(null);
  const [errorTexts, setErrorTexts] = useState<ErrorTexts | null>(null);

  // The home and search tabs can each have a search screen mounted.
  const { send, loading } = useOwnRequest(actions.fetchSearchResultsRequest, {
    onError: setErrorTexts,
    onSuccess: ({ isRedirectHandled }) => {
      // A shopper who has gone to another tab must not be fetched back.
      if (isRedirectHandled || !submitted.current || !navigation.isFocused()) return;
      // An item with query "bra" and category "Lingerie > Bras" opens that category; one without a
      // category opens `SEARCH_CATEGORY_ID`. The title is the same constant in both cases.
      const { query, category } = submitted.current;
      // Pushed, because the shopper may have come here from another list.
      navigation.push('productList', {
        categoryId: category || SEARCH_CATEGORY_ID,
        categoryTitle: SEARCH_CATEGORY_ID,
        searchQuery: query,
        analyticsMetadata: {},
        context: 'searchFlow',
      });
    },
  });

  const submit = (item: SearchQueryItem) => {
    // Set before sending, so that the success handler finds the item however soon it runs.
    // Clearing the old error keeps it from showing beside the new attempt.
    submitted.current = item;
    setErrorTexts(null);
    // Only the query is sent; the category comes into play when the list is opened.
    send({ searchQuery: item.query });
  };
  const onTryAgainPress = () => {
    if (submitted.current) submit(submitted.current);
  };

  return { submit, loading, errorTexts, onTryAgainPress };
}

export function useProductSearchScreenLogic() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const params = useRouteParams('productSearch');
  const { suggestedResults, handleSuggestedResults } = useHook('useSuggestedResults')();
  const { sendSearchSubmitedEvent } = useHook('useProductSearchScreenAnalytics')();
  // `submit` is held back from the returned object, so the screen has to go through
  // `onSearchSubmit`, which also records the search.
  const { submit, ...request } = useSubmittedSearch();
  const [searchValue, setSearchValue] = useState('');

  // Depends on the whole params object, so navigating here again with a new `{ clearInput: true }`
  // clears the field again, while text typed in between is left alone.
  useEffect(() => {
    if (params?.clearInput) setSearchValue('');
  }, [params]);

  return {
    ...request,
    searchValue,
    // The last suggestions stay in the store when the field is cleared.
    suggestedResults: searchValue ? suggestedResults : undefined,
    recentSearches: useSelector(selectRecentSearches),
    searchBarRef: useRef<TextInputInstance>(null),
    onBackButtonPress: useStaticCallback(() => navigation.goBack()),
    clearRecentSearches: useStaticCallback(() => void dispatch(actions.clearRecentSearches())),
    onSearchValueChange: useStaticCallback((text: string) => {
      setSearchValue(text);
      handleSuggestedResults(text);
    }),
    onSearchSubmit: useStaticCallback((item: SearchQueryItem) => {
      // Trimmed for the event alone: " bra " is reported as "bra", but stored, sent and shown with
      // its spaces.
      sendSearchSubmitedEvent(item.query.trim());
      dispatch(actions.addRecentSearch(item));
      submit(item);
      setSearchValue(item.query);
    }),
  };
}
