import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type { ProductRecord } from '@framework/services/api/catalogue.types';
import type { Wishlist, WishlistTotals } from '@framework/services/api/wishlist.types';

import type { FavoriteItem, FavoriteProductModel } from './types';

// The list on the device

export const addProductToFavorites = createAction<FavoriteItem>('ADD_PRODUCT_TO_FAVORITES');
export const addProductListToFavorites = createAction<FavoriteItem[]>(
  'ADD_PRODUCT_LIST_TO_FAVORITES',
);
export const removeProductFromFavorites = createAction<string>('REMOVE_PRODUCT_FROM_FAVORITES');
export const removeFavoriteItemsByIds = createAction<string[]>('REMOVE_FAVORITE_ITEMS_BY_IDS');
/** Until the pages are loaded again. */
export const hideFavorites = createAction<string[]>('HIDE_FAVORITES');
export const resetFavorites = createAction('RESET_FAVORITES');

// Removal with undo. Each confirm or undo applies to all removals that can still be undone.

export const [
  removeProductFromFavoritesRequest,
  removeProductFromFavoritesSuccess,
  removeProductFromFavoritesFailure,
] = requestActions<FavoriteItem, FavoriteItem>('REMOVE_PRODUCT_FROM_FAVORITES');
export const comfirmRemovingProductFromFavorites = createAction(
  'COMFIRM_REMOVING_PRODUCT_FROM_FAVORITES',
);
export const undoProductFromFavorites = createAction('UNDO_PRODUCT_FROM_FAVORITES_REQUEST');
export const removeFavoriteItemFromDeletingQueue = createAction<string>(
  'REMOVE_FAVORITE_ITEM_FROM_DELETING_QUEUE',
);

// The pages of the favourites screen

export interface FavoritesPage {
  productsData: ProductRecord[];
  productsList: FavoriteProductModel[];
  /** The page to load next. */
  page: number;
}

export const [
  fetchFavoriteProductsRequest,
  fetchFavoriteProductsSuccess,
  fetchFavoriteProductsFailure,
] = requestActions<void, FavoritesPage>('FETCH_FAVORITE_PRODUCTS');
export const [
  fetchMoreFavoriteProductsRequest,
  fetchMoreFavoriteProductsSuccess,
  fetchMoreFavoriteProductsFailure,
] = requestActions<void, FavoritesPage>('FETCH_MORE_FAVORITE_PRODUCTS');
export const labelFavoriteProducts =
  createAction<FavoriteProductModel[]>('LABEL_FAVORITE_PRODUCTS');
export const setFavoritesPagination = createAction('SET_FAVORITES_PAGINATION');
export const removeFavoriteSizeError = createAction('REMOVE_FAVORITE_SIZE_ERROR');
export const markThatInvalidFavoriteItemsWasDeleted = createAction<boolean>(
  'MARK_THAT_INVALID_FAVORITE_ITEMS_WAS_DELETED',
);

// The account's wishlist

export const [fetchWishlistRequest, fetchWishlistSuccess, fetchWishlistFailure] = requestActions<
  { shouldMergeGuestItemsWithAPIs?: boolean },
  { wishlist: Wishlist; items: FavoriteItem[]; favoritesSizeError: boolean }
>('FETCH_WISHLIST');
export const [fetchWishlistTotalsRequest, fetchWishlistTotalsSuccess, fetchWishlistTotalsFailure] =
  requestActions<void, WishlistTotals>('FETCH_WISHLIST_TOTALS');
export const [
  addProductsToWishlistRequest,
  addProductsToWishlistSuccess,
  addProductsToWishlistFailure,
] = requestActions<FavoriteItem[], FavoriteItem[]>('ADD_PRODUCTS_TO_WISHLIST', (entries) =>
  entries.map(({ productCode }) => productCode).join(),
);
export const [
  removeProductFromWishlistRequest,
  removeProductFromWishlistSuccess,
  removeProductFromWishlistFailure,
] = requestActions<FavoriteItem, { status: boolean }>(
  'REMOVE_PRODUCT_FROM_WISHLIST',
  ({ productCode }) => productCode,
);
