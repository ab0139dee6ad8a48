import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import { FAVORITE_PRODUCTS_BY_PAGE } from '@framework/core/constants/shopping';
import { guestSignedIn } from '@framework/core/sagas/session';
import { chunk } from '@framework/core/utils/lists';
import type { ProductRecord } from '@framework/services/api/catalogue.types';
import type { Wishlist, WishlistTotals } from '@framework/services/api/wishlist.types';

import * as actions from './actions';
import type { FavoriteItem, FavoriteProductModel } from './types';

export interface FavoritesState {
  items: FavoriteItem[];
  /** Product codes whose removal waits for confirm or undo. */
  deletingItems: string[];
  /** Product codes that the catalogue's last answer lacked. */
  hiddenItems: string[];
  wishlist: Wishlist | null;
  wishlistTotals: WishlistTotals | null;
  isWishlistRequestCompleted: boolean;
  /** Wishlist ids by product code, for favourites that are removed before their addition is answered. */
  missedItemIdsInWishlist: Record<string, FavoriteItem['itemId']>;
  /** `items` as it stood when the first page was asked for, and the page to load next. */
  pagination: { data: FavoriteItem[][]; page: number };
  productsDetails: ProductRecord[];
  productsList: FavoriteProductModel[];
  favoritesSizeError: boolean;
  invalidItemsWasDeleted: boolean;
}

const initialState: FavoritesState = {
  items: [],
  deletingItems: [],
  hiddenItems: [],
  wishlist: null,
  wishlistTotals: null,
  isWishlistRequestCompleted: false,
  missedItemIdsInWishlist: {},
  pagination: { data: [], page: 1 },
  productsDetails: [],
  productsList: [],
  favoritesSizeError: false,
  invalidItemsWasDeleted: false,
};

const findEntry = (state: FavoritesState, code: string) =>
  state.items.find(({ productCode }) => productCode === code);

function add(state: FavoritesState, entries: FavoriteItem[]) {
  for (const entry of entries) {
    if (!findEntry(state, entry.productCode)) state.items.push(entry);
  }
}

function remove(state: FavoritesState, code: string) {
  state.items = state.items.filter(({ productCode }) => productCode !== code);
  state.productsDetails = state.productsDetails.filter(({ product_code }) => product_code !== code);
  state.productsList = state.productsList.filter(
    ({ currentProductCode }) => currentProductCode !== code,
  );
}

export const favorites = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.addProductToFavorites, (state, { payload }) => add(state, [payload]))
    .addCase(actions.addProductListToFavorites, (state, { payload }) => add(state, payload))
    .addCase(actions.removeProductFromFavorites, (state, { payload }) => remove(state, payload))
    .addCase(actions.removeFavoriteItemsByIds, (state, { payload }) => {
      state.items = state.items.filter(({ productCode }) => !payload.includes(productCode));
    })
    .addCase(actions.hideFavorites, (state, { payload }) => {
      state.hiddenItems.push(...payload);
    })
    .addCase(actions.resetFavorites, () => initialState)
    .addCase(guestSignedIn, (state) => {
      for (const entry of state.items) entry.isFromGuest = true;
    })

    .addCase(actions.removeProductFromFavoritesRequest, (state, { payload }) => {
      state.deletingItems.push(payload.productCode);
    })
    .addCase(actions.removeProductFromFavoritesSuccess, (state, { payload }) =>
      remove(state, payload.productCode),
    )
    .addCase(actions.removeFavoriteItemFromDeletingQueue, (state, { payload }) => {
      state.deletingItems = state.deletingItems.filter((code) => code !== payload);
    })

    .addCase(actions.setFavoritesPagination, (state) => {
      state.pagination = { data: chunk(state.items, FAVORITE_PRODUCTS_BY_PAGE), page: 1 };
      state.hiddenItems = [];
    })
    .addCase(actions.fetchFavoriteProductsSuccess, (state, { payload }) => {
      state.pagination.page = payload.page;
      state.productsDetails = payload.productsData;
      state.productsList = payload.productsList;
    })
    .addCase(actions.fetchMoreFavoriteProductsSuccess, (state, { payload }) => {
      state.pagination.page = payload.page;
      state.productsDetails.push(...payload.productsData);
      state.productsList.push(...payload.productsList);
    })
    .addCase(actions.labelFavoriteProducts, ({ productsList }, { payload }) => {
      for (const { currentProductCode: code, chipsTags } of payload) {
        const product = productsList.find(({ currentProductCode }) => currentProductCode === code);
        if (product) product.chipsTags = chipsTags;
      }
    })
    .addCase(actions.removeFavoriteSizeError, (state) => {
      state.favoritesSizeError = false;
    })
    .addCase(actions.markThatInvalidFavoriteItemsWasDeleted, (state, { payload }) => {
      state.invalidItemsWasDeleted = payload;
    })

    .addCase(actions.fetchWishlistSuccess, (state, { payload }) => ({
      ...state,
      ...payload,
      wishlistTotals: null,
    }))
    .addCase(actions.fetchWishlistTotalsSuccess, (state, { payload }) => {
      state.wishlistTotals = payload;
    })
    .addCase(actions.addProductsToWishlistRequest, (state, { payload }) => {
      for (const { productCode } of payload) delete state.missedItemIdsInWishlist[productCode];
    })
    .addCase(actions.addProductsToWishlistSuccess, (state, { payload }) => {
      for (const { productCode, itemId } of payload) {
        state.missedItemIdsInWishlist[productCode] = itemId;
        const entry = findEntry(state, productCode);
        if (entry) entry.itemId = itemId;
      }
    })
    .addMatcher(
      isAnyOf(
        actions.fetchWishlistSuccess,
        actions.fetchWishlistFailure,
        actions.fetchWishlistTotalsSuccess,
        actions.fetchWishlistTotalsFailure,
      ),
      (state) => {
        state.isWishlistRequestCompleted = true;
      },
    ),
);
