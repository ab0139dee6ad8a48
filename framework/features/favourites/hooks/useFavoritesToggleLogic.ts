/*
 * Adds and removes favourites for a screen and shows the messages that go with it. A removal takes
 * one of two paths: toggleProductInFavorites requests it at once, while
 * removeProductWithAbilityUndo offers an undo first and follows the outcome of its own request. At
 * most one removal is meant to stay open to undo, so a pending one is confirmed before the next
 * starts and when the app leaves the foreground. Both paths report the removal at the press,
 * before the request is sent.
 */
import { useCallback, useEffect } from 'react';
import { AppState } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { MAX_FAVOURITES_COUNT } from '@framework/core/constants/shopping';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectIsGuest } from '@framework/core/user/selectors';
import { isUndoneRemoval } from '@framework/features/bag/model/errors';
import { useLocale } from '@framework/services/hooks';
import { useLateSnackbar } from '@framework/ui/hooks/useLateSnackbar';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellFailure } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import * as actions from '../model/actions';
import { selectUsersFavoriteProductsCodes } from '../model/selectors';
import type { ToggleArguments, ToggleCallback } from '../model/types';
import type { ToggleAnalyticsHandlers } from './useFavoritesToggleAnalytics';

interface Options {
  onAddToFavorites?: ToggleCallback;
  onRemoveFromFavorites?: ToggleCallback;
  analyticsHandlers?: ToggleAnalyticsHandlers;
}

/** The hearts of a screen. Its callbacks never change, so the cards that get them stay memoised. */
export function useFavoritesToggleLogic({
  onAddToFavorites,
  onRemoveFromFavorites,
  analyticsHandlers,
}: Options = {}) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const favoriteProductsCodes = useSelector(selectUsersFavoriteProductsCodes);
  const isGuest = useSelector(selectIsGuest);
  const snackBarProps = useSnackbar();
  const { show, hide } = snackBarProps;
  // Built on the same snackbar, for outcomes that may arrive after the shopper has left the
  // screen.
  const lateSnackBarProps = useLateSnackbar(snackBarProps);
  const tellRefusal = tellFailure(lateSnackBarProps);
  // An error that isUndoneRemoval recognises is passed on as null, so that an undo by the shopper
  // is not reported as a failure.
  const removal = useOwnRequest(actions.removeProductFromFavoritesRequest, {
    onSettled: (error, isAway, sent) =>
      tellRefusal(isUndoneRemoval(error?.originalError) ? null : error, isAway, sent),
  });

  // Takes no entry: the action concerns whichever removal is pending. It is also returned, so a
  // screen can confirm at moments of its own.
  const onRemoveFavoritesItem = useCallback(
    () => void dispatch(actions.comfirmRemovingProductFromFavorites()),
    [dispatch],
  );

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      // Anything but 'active' counts, so 'inactive' confirms the pending removal just as
      // 'background' does. The snackbar goes too, since its undo would come too late.
      if (state === 'active') return;
      onRemoveFavoritesItem();
      hide(true);
    });
    return () => subscription.remove();
  }, [onRemoveFavoritesItem, hide]);

  const addProductToFavorites = useStaticCallback((...args: ToggleArguments) => {
    if (analyticsHandlers?.isAddEventEnabled) analyticsHandlers.sendAddToWishlistEvent(...args);
    // Checked before anything is stored: with the maximum already reached, neither the callback
    // nor the two actions below run, and the shopper sees a message instead.
    if (favoriteProductsCodes.length >= MAX_FAVOURITES_COUNT) {
      show(failure(t('favourites.messages.maximumFavorites')));
      return;
    }
    const [entry] = args;
    onAddToFavorites?.(...args);
    dispatch(actions.addProductToFavorites(entry));
    // A guest's favourite is added by the action above alone; the wishlist request is for
    // signed-in shoppers.
    if (!isGuest) dispatch(actions.addProductsToWishlistRequest([entry]));
  });

  const reportRemoval: ToggleCallback = (...args) => {
    analyticsHandlers?.sendRemoveFromFavoritesEvent(...args);
    onRemoveFromFavorites?.(...args);
  };

  // The list of codes decides the direction. Adding goes through addProductToFavorites, so the
  // limit applies to the heart as well.
  const toggleProductInFavorites = useStaticCallback((...args: ToggleArguments) => {
    const [entry] = args;
    if (!favoriteProductsCodes.includes(entry.productCode)) return addProductToFavorites(...args);
    reportRemoval(...args);
    dispatch(actions.removeProductFromWishlistRequest(entry));
  });

  const removeProductWithAbilityUndo = useStaticCallback((...args: ToggleArguments) => {
    const [entry, product] = args;
    reportRemoval(...args);
    show(
      confirmation(t('shopping_cart.removedFromFavourites'), {
        description: product.name,
        actionName: t('shopping_cart.undo'),
        // The undo names no product either, which works because only the latest removal is still
        // pending.
        onActionPress: () => {
          dispatch(actions.undoProductFromFavorites());
          hide(true);
        },
      }),
    );
    // Only the latest removal can be undone.
    onRemoveFavoritesItem();
    // Has to come after the confirmation above. Removing A and then B confirms A and sends B, so
    // the undo belongs to B; in the reverse order B itself could be confirmed at once.
    removal.send(entry);
  });

  return {
    favoriteProductsCodes,
    toggleProductInFavorites,
    addProductToFavorites,
    removeProductWithAbilityUndo,
    onRemoveFavoritesItem,
    snackBarProps,
    lateSnackBarProps,
  };
}
