/*
 * Moves one line, or all sold-out lines at once, from the bag to the favourites. Both handlers
 * first compare the free room in the favourites with what they would add, and stop with a message
 * if it is too small. They then report to analytics and dispatch a request, whose outcome comes
 * back through the request listeners at the end.
 */
import { useDispatch, useSelector } from 'react-redux';

import { MAX_FAVOURITES_COUNT } from '@framework/core/constants/shopping';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { selectUsersFavoriteProductsCodes } from '@framework/features/favourites/model/selectors';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import {
  moveOutOfStockItemsToFavoritesRequest,
  moveShoppingCartItemToFavoritesRequest,
} from '../../model/actions';
import { isItemInStock } from '../../model/stock';
import type { CartItem, MovedLine } from '../../model/types';
import type { BagContext } from './types';

const testID = 'favoritesSnackbar';

export function useMoveToFavourites({ bag, analytics, show, showLate, showError }: BagContext) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  // Were the limit 50 with 48 products saved, room would be 2: a single line passes, and so do two
  // sold-out lines, but three are refused as a whole instead of being moved in part.
  const room = MAX_FAVOURITES_COUNT - useSelector(selectUsersFavoriteProductsCodes).length;

  const showLimit = () => show(failure(t('favourites.messages.maximumFavorites'), { testID }));
  const saved: SnackbarMessage = {
    testID,
    type: 'informational',
    iconName: 'Trash',
    title: t('shopping_cart.savedToFavourites'),
  };

  const onMoveToFavouritesPress = useStaticCallback((codes: MovedLine, line: CartItem) => {
    if (room < 1) return showLimit();
    analytics.sendAddToWishListEvent(line);
    analytics.sendRemoveFromCartEvent(line);
    dispatch(
      moveShoppingCartItemToFavoritesRequest({
        itemId: codes.itemId,
        styleCode: codes.styleCode,
        currentProductCode: codes.productCode,
        currentProductVariantCode: codes.productVariantCode,
      }),
    );
    // Appears as soon as the request is dispatched, without waiting for the answer. If the move
    // fails, the error listener below shows its message afterwards.
    show({ ...saved, description: line.name });
  });

  const onMoveAllOutOfStockToFavouritesPress = useStaticCallback(() => {
    if (!bag) return;
    const shoppingItems = bag.items.filter((line) => !isItemInStock(line));
    if (room < shoppingItems.length) return showLimit();
    analytics.sendAddGroupToWishlistEvent(shoppingItems);
    dispatch(moveOutOfStockItemsToFavoritesRequest({ shoppingItems }));
  });

  // The group move is confirmed only after its success, unlike the single move, which has already
  // shown its message at the press.
  useOnRequestSuccess(moveOutOfStockItemsToFavoritesRequest, () => showLate(saved));
  useOnRequestError(moveOutOfStockItemsToFavoritesRequest, 'shopping_cart', showError);
  useOnRequestError(moveShoppingCartItemToFavoritesRequest, 'shopping_cart', showError);

  return { onMoveToFavouritesPress, onMoveAllOutOfStockToFavouritesPress };
}
