/*
 * Moves bag lines to the favourites, either one line or a batch of out-of-stock ones. The
 * favourites are written first and the lines leave the bag afterwards, so a failure before the
 * deletion leaves the product in the bag. For a shopper who is not a guest, new entries also go
 * into a wishlist request. The single move can take its new favourite back when the removal fails;
 * the batch move has no such step.
 */
import { call, put, select } from 'typed-redux-saga';

import { isLostAnswer } from '@framework/core/errors/RequestError';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsGuest } from '@framework/core/user/selectors';
import {
  removeAllOutOfStockProducts,
  removeOutOfStockProduct,
} from '@framework/features/checkout/model/actions';
import {
  addProductListToFavorites,
  addProductsToWishlistRequest,
  addProductToFavorites,
  removeProductFromFavorites,
  removeProductFromWishlistRequest,
} from '@framework/features/favourites/model/actions';
import { prepareProductForAddingToFavorites } from '@framework/features/favourites/model/entries';
import { selectUsersFavoriteProductsCodes } from '@framework/features/favourites/model/selectors';
import type { FavoriteItem } from '@framework/features/favourites/model/types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { getLineIds } from '../model/changes';
import type { CartItemIdentity } from '../model/types';
import { refreshDynamicPromotions } from './promotions';
import { removeLine } from './remove';

/**
 * A line without a style code costs no request: its entry is built from a null record and the
 * line's own codes.
 */
async function toFavourite({
  styleCode,
  currentProductCode: sku,
  currentProductVariantCode,
}: CartItemIdentity) {
  const record = styleCode
    ? await injectNetworkService().getShoppingCartItemDetails({ sku, styleCode })
    : null;
  return prepareProductForAddingToFavorites(
    record,
    sku,
    record?.style_code ?? '',
    currentProductVariantCode,
  );
}

/**
 * Does nothing for a guest, whose favourite then rests on the store action that the caller has put
 * before.
 */
function* saveToWishlist(entries: FavoriteItem[]): Saga {
  if (!(yield* select(selectIsGuest))) yield* put(addProductsToWishlistRequest(entries));
}

/** Gives the entry back only if it is new, as only then may a failed move take it away again. */
function* addFavourite(entry: FavoriteItem): Saga<FavoriteItem | null> {
  // Selected before the put, since afterwards the list could hold the code in either case, and an
  // old favourite could not be told from a new one.
  const favourites = yield* select(selectUsersFavoriteProductsCodes);
  yield* put(addProductToFavorites(entry));
  if (favourites.includes(entry.productCode)) return null;
  yield* saveToWishlist([entry]);
  return entry;
}

function* removeFavourite(entry: FavoriteItem): Saga {
  // The counterpart of addFavourite: a guest's entry is taken out by its product code, any other
  // shopper's through a wishlist request with the whole entry.
  if (yield* select(selectIsGuest)) yield* put(removeProductFromFavorites(entry.productCode));
  else yield* put(removeProductFromWishlistRequest(entry));
}

export function* moveShoppingCartItemToFavoritesSaga({
  payload: line,
}: ReturnType<typeof actions.moveShoppingCartItemToFavoritesRequest>): Saga {
  const { itemId } = line;
  // Stays null until addFavourite returns, and also for a product that was a favourite before. In
  // both cases the catch block takes nothing back.
  let added: FavoriteItem | null = null;
  try {
    added = yield* addFavourite(yield* call(toFavourite, line));
    const answer = yield* removeLine(itemId);
    yield* put(removeOutOfStockProduct(line.currentProductVariantCode));
    yield* put(
      actions.moveShoppingCartItemToFavoritesSuccess({
        ...answer,
        cartItemsId: getLineIds(answer.cart),
      }),
    );
    yield* refreshDynamicPromotions(answer);
  } catch (error) {
    // After a lost answer the line may have left the bag, and the favourite may be all that is left of it.
    if (added && !isLostAnswer(error)) yield* removeFavourite(added);
    yield* put(actions.moveShoppingCartItemToFavoritesFailure(error));
  } finally {
    // The finally block runs on success, failure and cancellation alike, so the line does not stay
    // in the queue.
    yield* put(actions.removingItemFromMovingToFavoritesQueue(itemId));
  }
}

/** An eGift card cannot be a favourite, so it is only deleted. */
export function* moveOutOfStockItemsToFavoritesSaga({
  payload: { shoppingItems },
}: ReturnType<typeof actions.moveOutOfStockItemsToFavoritesRequest>): Saga {
  const products = shoppingItems.filter(({ productType }) => productType !== 'giftCard');
  const giftCards = shoppingItems.filter(({ productType }) => productType === 'giftCard');
  try {
    // Promise.all fails as a whole: if the details of one product cannot be loaded, no favourite
    // is added and no line is deleted.
    const entries = yield* call(() => Promise.all(products.map(toFavourite)));
    yield* put(addProductListToFavorites(entries));
    yield* saveToWishlist(entries);

    // The cards come back in for the deletion: two products and one card give two favourites and
    // three deleted lines.
    const items = [...products, ...giftCards].map(({ itemId }) => ({ item_id: itemId }));
    const answer = yield* call(injectNetworkService().deleteItemsFromShoppingCart, { items });
    yield* put(removeAllOutOfStockProducts());
    yield* put(actions.moveOutOfStockItemsToFavoritesSuccess(answer));
  } catch (error) {
    yield* put(actions.moveOutOfStockItemsToFavoritesFailure(error));
  }
}
