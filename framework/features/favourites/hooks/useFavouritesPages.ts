/*
 * Loads the favourites page by page and decides when the list must be fetched again. Gaining focus
 * leads to openList, which either reloads everything or fetches only what has been added since.
 * Two further effects fill gaps without the shopper's doing: one when a favourite is added while
 * the list is in view, one when the loaded pages yield no product to show. Loading and error
 * states of the first and the further pages are merged for the screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsGuest } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import {
  fetchFavoriteProductsRequest,
  fetchMoreFavoriteProductsRequest,
  markThatInvalidFavoriteItemsWasDeleted,
  removeFavoriteSizeError,
} from '../model/actions';
import * as selectors from '../model/selectors';

/** Tells the shopper, once, of the favourites that loading a page had to leave out. */
function useDroppedFavouritesNotice(show: SnackbarController['show']) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const wasOverLimit = useSelector(selectors.selectFavoritesSizeError);
  const hadUnknownProducts = useSelector(selectors.selectIsInvalidFavoritesItemsWasDeleted);

  const warn = (key: string) => show(failure(t(key)));
  // Runs after either request succeeds. The two causes are independent, and each flag is reset
  // right after its warning, or the next page would repeat it.
  const notify = () => {
    if (wasOverLimit) {
      warn('favourites.messages.favoritesSizeError');
      dispatch(removeFavoriteSizeError());
    }
    if (hadUnknownProducts) {
      warn('favourites.messages.contentsChanged');
      dispatch(markThatInvalidFavoriteItemsWasDeleted(false));
    }
  };
  useOnRequestSuccess(fetchFavoriteProductsRequest, notify);
  useOnRequestSuccess(fetchMoreFavoriteProductsRequest, notify);
}

export function useFavouritesPages(show: SnackbarController['show']) {
  const dispatch = useDispatch();
  const productsList = useSelector(selectors.selectFavoriteProductsList);
  const hasMore = useSelector(selectors.selectFavoriteProductsQuantity) > productsList.length;
  // With 2 pages loaded and 3 as the next page, 21 favourites against 20 in the list mean that one
  // was added later. With 2 as the next page, there would still be an ordinary page to load.
  const { data: pages, page: nextPage } = useSelector(selectors.selectFavoritesPagination);
  // All pages are loaded, so what the list lacks has been added since.
  const lacksLatest = hasMore && nextPage > pages.length;
  const hasHidden = useSelector(selectors.selectHiddenFavorites).length > 0;

  const { loading } = useRequestLoading(fetchFavoriteProductsRequest);
  const { loading: isLoadingMore } = useRequestLoading(fetchMoreFavoriteProductsRequest);
  const firstPage = useOnRequestError(fetchFavoriteProductsRequest, '');
  const furtherPage = useOnRequestError(fetchMoreFavoriteProductsRequest, '');
  // An error of the first page takes precedence over one of a further page.
  const errorTexts = firstPage.errorTexts ?? furtherPage.errorTexts;
  useDroppedFavouritesNotice(show);

  const reload = useStaticCallback(() => {
    // The request below is for the first page, so an old error of a further page is cleared by
    // hand; it could otherwise stay in errorTexts.
    furtherPage.clearError();
    dispatch(fetchFavoriteProductsRequest());
  });
  const loadMoreItems = useStaticCallback(() => {
    if (hasMore) dispatch(fetchMoreFavoriteProductsRequest());
  });
  const loadLatest = useStaticCallback(() => {
    if (lacksLatest) loadMoreItems();
  });

  const isFocused = useIsFocused();
  const isGuest = useSelector(selectIsGuest);
  // Has three states: undefined before the first request, then whether the shopper was a guest at
  // the last opening. As undefined equals neither true nor false, the first opening reloads in any
  // case.
  const [askedAsGuest, setAskedAsGuest] = useState<boolean>();
  const hasAsked = askedAsGuest !== undefined;
  // The shopper comes back to the list as she left it, unless a part of it is missing or she has signed in
  // since: her tier decides what she may buy.
  const openList = useStaticCallback(() => {
    if (askedAsGuest !== isGuest || errorTexts || hasHidden) reload();
    else loadLatest();
    setAskedAsGuest(isGuest);
  });
  // openList keeps its identity, so this runs when focus changes and not when an error or a
  // sign-in occurs with the list in view.
  useEffect(() => {
    if (isFocused) openList();
  }, [isFocused, openList]);
  // Covers a favourite added while the list has focus. Before the first request, or during a
  // reload, there is nothing to catch up on yet.
  useUpdateEffect(() => {
    if (isFocused && hasAsked && !loading) loadLatest();
  }, [lacksLatest]);

  // The next page loads when the shopper scrolls to the end of the list, which an empty list does not have.
  const isExhausted = hasMore && productsList.length === 0 && !errorTexts;
  // Example: 5 favourites are known but none of those loaded can be shown. An error ends the
  // state, so a failing page is not requested over and over.
  const needsNextPage = isExhausted && hasAsked && !loading && !isLoadingMore;
  // The condition turns false while a page loads and true again if that page brings nothing to
  // show, so pages follow one by one until a product appears, none are left or one fails.
  useEffect(() => {
    if (needsNextPage) loadMoreItems();
  }, [needsNextPage, loadMoreItems]);

  return {
    productsList,
    hasMore,
    isLoadingMore,
    favoriteProductLoading: !hasAsked || isExhausted || loading,
    fetchFavoriteProductsErrorText: errorTexts,
    onTryAgainPress: reload,
    loadMoreItems,
    loadLatest,
  };
}
