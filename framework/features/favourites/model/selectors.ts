import type { RootState } from '@framework/core/registry';
import { getRequestKey } from '@framework/core/requests/requestKey';
import { createSelector } from '@framework/core/store/createSelector';

import { addProductsToWishlistRequest, removeProductFromWishlistRequest } from './actions';

export const selectFavoritesItems = ({ favorites }: RootState) => favorites.items;
export const selectFavoritesDeletingItems = ({ favorites }: RootState) => favorites.deletingItems;
export const selectFavoritesPagination = ({ favorites }: RootState) => favorites.pagination;
export const selectWishlistTotalsData = ({ favorites }: RootState) => favorites.wishlistTotals;
export const selectIsWishlistRequestCompleted = ({ favorites }: RootState) =>
  favorites.isWishlistRequestCompleted;
export const selectFavoritesSizeError = ({ favorites }: RootState) => favorites.favoritesSizeError;
export const selectIsInvalidFavoritesItemsWasDeleted = ({ favorites }: RootState) =>
  favorites.invalidItemsWasDeleted;

/** Includes those whose removal can still be undone: their hearts stay filled, and the limit counts them. */
export const selectUsersFavoriteProductsCodes = createSelector([selectFavoritesItems], (items) =>
  items.map(({ productCode }) => productCode),
);

const withoutDeleting = <Item>(
  selectList: (state: RootState) => Item[],
  codeOf: (item: Item) => string,
) =>
  createSelector([selectList, selectFavoritesDeletingItems], (list, deleting) =>
    list.filter((item) => !deleting.includes(codeOf(item))),
  );

const selectKeptFavorites = withoutDeleting(selectFavoritesItems, (entry) => entry.productCode);
/** What the shopper added as a guest, and the wishlist of her account has not accepted yet. */
export const selectGuestFavorites = createSelector([selectKeptFavorites], (entries) =>
  entries.filter(({ isFromGuest, itemId }) => isFromGuest && itemId === undefined),
);
export const selectHiddenFavorites = ({ favorites }: RootState) => favorites.hiddenItems;
export const selectUsersFavoriteProducts = createSelector(
  [selectKeptFavorites, selectHiddenFavorites],
  (entries, hidden) => entries.filter(({ productCode }) => !hidden.includes(productCode)),
);
export const selectFullFavoriteProductsData = withoutDeleting(
  ({ favorites }) => favorites.productsDetails,
  (record) => record.product_code,
);
export const selectFavoriteProductsList = withoutDeleting(
  ({ favorites }) => favorites.productsList,
  (model) => model.currentProductCode,
);
/** The favourites whose products are not loaded yet. */
export const selectUnlistedFavorites = (state: RootState) => {
  const listed = selectFavoriteProductsList(state).map((model) => model.currentProductCode);
  return selectUsersFavoriteProducts(state).filter((entry) => !listed.includes(entry.productCode));
};

export const selectFavoriteProductsQuantity = (state: RootState) =>
  selectUsersFavoriteProducts(state).length;

export const selectFavoritesTabBarBadge = (state: RootState) =>
  selectFavoriteProductsQuantity(state) || (selectWishlistTotalsData(state)?.items_count ?? 0);

/** Whether an add of the product, alone or among others, has not been answered yet. */
export const selectIsBeingAddedToWishlist =
  (code: string) =>
  ({ loading }: RootState) =>
    Object.entries(loading[getRequestKey(addProductsToWishlistRequest)] ?? {}).some(
      ([codes, isRunning]) => isRunning && codes.split(',').includes(code),
    );

export const selectIsBeingRemovedFromWishlist =
  (codes: string[]) =>
  ({ loading }: RootState) =>
    codes.some((code) => loading[getRequestKey(removeProductFromWishlistRequest)]?.[code]);

export const selectFavorite =
  (code: string) =>
  ({ favorites }: RootState) =>
    favorites.items.find(({ productCode }) => productCode === code);

export const selectWishlistItemId = (code: string) => (state: RootState) =>
  selectFavorite(code)(state)?.itemId ?? state.favorites.missedItemIdsInWishlist[code];
