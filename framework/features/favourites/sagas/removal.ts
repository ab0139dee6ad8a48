import { call, put, race, select, take } from 'typed-redux-saga';

import {
  createUndoRemoveError,
  hasStatus,
  RequestError,
} from '@framework/core/errors/RequestError';
import { doOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import { waitFor } from '@framework/core/sagas/waitFor';
import { selectIsGuest } from '@framework/core/user/selectors';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import {
  selectFavorite,
  selectIsBeingAddedToWishlist,
  selectWishlistItemId,
} from '../model/selectors';
import type { FavoriteItem } from '../model/types';
import { awaitPosting, readWishlist } from './wishlist';

/** An entry that is gone already, for example because it was removed on another phone, counts as removed. */
async function removeItem(itemId: number) {
  try {
    await injectNetworkService().removeProductFromWishlist(itemId);
  } catch (error) {
    if (!hasStatus(error, 404)) throw error;
  }
}

/** False when the wishlist never held the product. */
function* deleteFromWishlist(productCode: string, known?: FavoriteItem): Saga<boolean> {
  if (yield* select(selectIsGuest)) return true;

  // A product that was hearted a moment ago gets its id from the add that is still running.
  const isBeingAdded = selectIsBeingAddedToWishlist(productCode);
  if (known?.itemId === undefined) {
    const isListed = Boolean(yield* select(selectFavorite(productCode)));
    yield* waitFor((state) => !isBeingAdded(state));
    yield* call(awaitPosting);
    // The shopper has added the product again meanwhile.
    if (!isListed && (yield* select(selectFavorite(productCode)))) return true;
  }
  const itemId =
    known?.itemId ??
    (yield* select(selectWishlistItemId(productCode))) ??
    // If the answer to its addition was lost, only the wishlist knows the id.
    (yield* call(readWishlist)).items?.find((item) => item.product_code === productCode)?.item_id;
  if (itemId === undefined) return false;

  for (const id of [itemId, ...(known?.otherItemIds ?? [])])
    yield* doOnce(
      `removal of favourite ${id}`,
      () => removeItem(id),
      async () => !(await readWishlist()).items?.some(({ item_id }) => item_id === id),
    );
  return true;
}

/** Removes at once. If the wishlist refuses, its next read brings the product back. */
export function* removeProductFromWishlistSaga({
  payload: { productCode },
}: ReturnType<typeof actions.removeProductFromWishlistRequest>): Saga {
  try {
    const entry = yield* select(selectFavorite(productCode));
    yield* put(actions.removeProductFromFavorites(productCode));
    const status = yield* deleteFromWishlist(productCode, entry);
    yield* put(actions.removeProductFromWishlistSuccess({ status }));
  } catch (error) {
    yield* put(actions.removeProductFromWishlistFailure(error));
  }
}

export function* removeUndoFavoritesSaga({
  payload: entry,
}: ReturnType<typeof actions.removeProductFromFavoritesRequest>): Saga {
  try {
    const { undone } = yield* race({
      confirmed: take(actions.comfirmRemovingProductFromFavorites),
      undone: take(actions.undoProductFromFavorites),
    });
    if (undone) throw new RequestError(createUndoRemoveError());

    yield* deleteFromWishlist(entry.productCode, yield* select(selectFavorite(entry.productCode)));
    yield* put(actions.removeProductFromFavoritesSuccess(entry));
  } catch (error) {
    yield* put(actions.removeProductFromFavoritesFailure(error));
  } finally {
    yield* put(actions.removeFavoriteItemFromDeletingQueue(entry.productCode));
  }
}
