/*
 * Removes a bag line in two stages: a request that can still be undone, and a confirmation that
 * makes it final. The confirmation follows when the next line is removed, the screen loses focus,
 * the app goes to the background or the caller's snackbar reports that it has hidden. Undo is
 * offered only through the snackbar shown at the press.
 */
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook, type RootState } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useLocale } from '@framework/services/hooks';
import { useAppState } from '@framework/ui/hooks/useAppState';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

import * as actions from '../model/actions';
import {
  selectShoppingCartIsNotDeletingNow,
  selectShoppingCartTransformedData,
} from '../model/selectors';
import { useOnBlur } from './useOnBlur';

/**
 * Ends in a boolean, so useSelector causes a render only when the answer changes, although the
 * list is rebuilt at each run.
 */
const selectIsPuttingIn = (state: RootState) =>
  [
    actions.addItemToShoppingCartRequest,
    actions.addRecommendationItemToShoppingCartRequest,
    actions.replaceShoppingCartItemRequest,
  ].some((request) => selectIsRequestLoading(request)(state));

/** Removes a line, which can be undone for as long as the snackbar says so. */
export function useDeleteShoppingCart({ show, hide }: SnackbarController) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const { sendRemoveFromCartEvent } = useHook('useShoppingCartAnalytics')();
  const bag = useSelector(selectShoppingCartTransformedData);
  const isDeleting = !useSelector(selectShoppingCartIsNotDeletingNow);
  const isMoving = useRequestLoading(actions.moveShoppingCartItemToFavoritesRequest).loading;

  const confirm = useCallback(
    () => void dispatch(actions.removeShoppingCartItemConfirm()),
    [dispatch],
  );
  // Confirms first and hides second, so the undo action does not remain on screen for a removal
  // that is already final.
  const endUndoWindow = () => {
    confirm();
    hide(true);
  };
  useOnBlur(endUndoWindow);
  useAppState((state) => {
    if (state === 'background') endUndoWindow();
  });

  // These make a removal final, so "Undo" would do nothing.
  const isPuttingIn = useSelector(selectIsPuttingIn);
  useEffect(() => {
    if (isPuttingIn) hide(true);
  }, [isPuttingIn, hide]);

  // The line is looked up before the removal is sent, while the bag still lists it. If no line has
  // this id, the request still goes out, only without the analytics event.
  const onPressRemove = useStaticCallback((itemId: number, description: string) => {
    const line = bag?.items.find((item) => item.itemId === itemId);
    // Only the latest removal can be undone.
    confirm();
    if (line) sendRemoveFromCartEvent(line);
    dispatch(
      actions.removeItemFromShoppingCartRequest({
        itemId,
        productVariantCode: line?.currentProductVariantCode ?? '',
      }),
    );
    show({
      testID: 'shoppingCartSnackbar',
      type: 'informational',
      iconName: 'Trash',
      title: t('shopping_cart.removedFromBag'),
      description,
      actionName: t('shopping_cart.undo'),
      // Undo is dispatched before the snackbar is hidden. In the reverse order, a confirmation
      // triggered by the hiding could come first and make the removal final.
      onActionPress: () => {
        dispatch(actions.removeShoppingCartItemUndo());
        hide(true);
      },
    });
  });

  // The caller has to connect onHideCallBack to its snackbar, or a removal whose snackbar simply
  // runs out would wait for one of the other triggers. The loading flag also covers a move to the
  // favourites.
  return { onPressRemove, onHideCallBack: confirm, removeItemLoading: isDeleting || isMoving };
}
