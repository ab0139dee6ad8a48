import { call, put, select } from 'typed-redux-saga';

import { MyAccountUnseenUpdates } from '@framework/core/constants/account';
import { hasErrorCode } from '@framework/core/errors/RequestError';
import { injectSagas, type RootState } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { waitFor, waitForLoadingCompleted } from '@framework/core/sagas/waitFor';
import { addMyAccountUnseenUpdates } from '@framework/core/user/actions';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import {
  selectFavoritesItems,
  selectIsBeingAddedToWishlist,
  selectIsBeingRemovedFromWishlist,
} from '../model/selectors';
import type { FavoriteItem } from '../model/types';
import {
  addItemIdToFavoritesItems,
  mergeWishlistWithFavorites,
  prepareFavoriteProductsForWishlist,
} from '../model/wishlist';

type WishlistRead = ReturnType<typeof actions.fetchWishlistSuccess>['payload'];

export async function readWishlist() {
  const network = injectNetworkService();
  try {
    return await network.getWishlist();
  } catch (error) {
    if (!hasErrorCode(error, 'MISSING_WISHLIST')) throw error;
    await network.createWishlist();
    return network.getWishlist();
  }
}

async function postToWishlist(entries: FavoriteItem[]): Promise<FavoriteItem[]> {
  if (entries.length === 0) return [];
  const answer = await injectNetworkService().addProductsToWishlist(
    prepareFavoriteProductsForWishlist(entries),
  );
  return addItemIdToFavoritesItems(entries, answer);
}

/** The running request that adds what the wishlist lacked. The new entries have no ids until it ends. */
let posting: Promise<unknown> = Promise.resolve();
export const awaitPosting = () => posting;

/** An entry without an id never reached the wishlist: it is posted again, and kept if that fails. */
function repostUnsaved(entries: FavoriteItem[]): Promise<FavoriteItem[]> {
  const unsaved = entries.filter(({ itemId }) => itemId === undefined);
  return postToWishlist(unsaved).catch(() => unsaved);
}

/** Favourites that are being added or removed stay as they are here: the wishlist may not know of it yet. */
function* readAndMerge(shouldMerge: boolean): Saga<WishlistRead> {
  const before = yield* select((state: RootState) => state);
  const wishlist = yield* call(readWishlist);
  const kept = wishlist.items?.filter(
    ({ product_code }) => !selectIsBeingRemovedFromWishlist([product_code])(before),
  );
  const now = yield* select((state: RootState) => state);
  const merged = mergeWishlistWithFavorites(selectFavoritesItems(now), kept);
  const isBeingAdded = ({ productCode }: FavoriteItem) =>
    selectIsBeingAddedToWishlist(productCode)(now);
  const missing = merged.onlyLocalItems.filter((entry) => !isBeingAdded(entry));
  const post = (shouldMerge ? postToWishlist : repostUnsaved)(missing);
  posting = Promise.allSettled([post]);
  const posted = yield* call(() => post);
  return {
    wishlist,
    items: [...merged.onlyLocalItems.filter(isBeingAdded), ...posted, ...merged.items],
    favoritesSizeError: merged.favoritesSizeError,
  };
}

function* awaitChanges(): Saga {
  yield* waitForLoadingCompleted(actions.addProductsToWishlistRequest);
  yield* waitForLoadingCompleted(actions.removeProductFromWishlistRequest);
}

/** Makes the device's list follow the wishlist. With `shouldMerge`, a guest's entries join it. */
export function* getWishlistSaga(shouldMerge = false): Saga {
  const before = yield* select(selectFavoritesItems);
  yield* awaitBriefly(awaitChanges);
  const read = yield* readAndMerge(shouldMerge);
  // If the shopper has changed her favourites meanwhile, the wishlist's answer may lack the change.
  if (!isDeepEqual(before, yield* select(selectFavoritesItems)))
    return yield* getWishlistSaga(shouldMerge);
  yield* put(actions.fetchWishlistSuccess(read));
}

export function* fetchWishlistSaga({
  payload,
}: ReturnType<typeof actions.fetchWishlistRequest>): Saga {
  try {
    yield* call(injectSagas().getWishlistSaga, payload.shouldMergeGuestItemsWithAPIs);
  } catch (error) {
    yield* put(actions.fetchWishlistFailure(error));
  }
}

export function* fetchWishlistTotalsSaga(): Saga {
  try {
    const totals = yield* call(injectNetworkService().getWishlistTotals);
    yield* put(actions.fetchWishlistTotalsSuccess(totals));
  } catch (error) {
    yield* put(actions.fetchWishlistTotalsFailure(error));
  }
}

/** Waits until no removal of these products is running. Gives those that are still wanted, but not saved. */
function* awaitRemovalOf(entries: FavoriteItem[]): Saga<FavoriteItem[]> {
  // Other removals are not waited for, because they may be waiting for this addition.
  const isRunning = selectIsBeingRemovedFromWishlist(entries.map(({ productCode }) => productCode));
  if (!(yield* select(isRunning))) return entries;
  yield* waitFor((state) => !isRunning(state));
  const listed = yield* select(selectFavoritesItems);
  return entries.filter(({ productCode }) =>
    listed.some((entry) => entry.productCode === productCode && entry.itemId === undefined),
  );
}

export function* addProductsToWishlistSaga({
  payload,
}: ReturnType<typeof actions.addProductsToWishlistRequest>): Saga {
  try {
    const entries = yield* awaitRemovalOf(payload);
    yield* put(actions.addProductsToWishlistSuccess(yield* call(postToWishlist, entries)));
  } catch (error) {
    yield* put(actions.addProductsToWishlistFailure(error));
  }
}

export function* addProductToFavoritesSaga(): Saga {
  yield* put(addMyAccountUnseenUpdates(MyAccountUnseenUpdates.Favorites));
}
