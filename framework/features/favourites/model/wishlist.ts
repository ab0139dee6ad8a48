import { MAX_FAVOURITES_COUNT } from '@framework/core/constants/shopping';
import type { ProductRecord } from '@framework/services/api/catalogue.types';
import type { AddedWishlistItem, WishlistItem } from '@framework/services/api/wishlist.types';

import type { FavoriteItem } from './types';

export const prepareFavoriteProductsForWishlist = (entries: FavoriteItem[]) =>
  entries.map(({ productCode, options }) => ({ sku: productCode, ...(options && { options }) }));

/** The entries that the wishlist accepted, with their new ids. */
export const addItemIdToFavoritesItems = (
  entries: FavoriteItem[],
  answer: AddedWishlistItem[],
): FavoriteItem[] =>
  entries.flatMap((entry) => {
    const result = answer.find(({ product_code }) => product_code === entry.productCode);
    return result?.status ? [{ ...entry, itemId: result.wishlist_item_id }] : [];
  });

/** The shop's website can list a product once for each of its sizes. */
const oncePerProduct = (items: WishlistItem[]) =>
  items.filter(
    ({ product_code }, index) =>
      items.findIndex((item) => item.product_code === product_code) === index,
  );

/** The wishlist's own products always stay; local entries beyond the limit are left out. */
export function mergeWishlistWithFavorites(local: FavoriteItem[], wishlistItems?: WishlistItem[]) {
  if (!wishlistItems) return { items: local, onlyLocalItems: [], favoritesSizeError: false };

  const items = oncePerProduct(wishlistItems).map(
    ({ product_code, style_code, item_id, options }): FavoriteItem => ({
      productCode: product_code,
      styleCode: style_code,
      itemId: item_id,
      otherItemIds: wishlistItems
        .filter((item) => item.product_code === product_code && item.item_id !== item_id)
        .map((item) => item.item_id),
      options,
      productVariantAttributes: local.find(
        ({ productCode, styleCode }) => productCode === product_code && styleCode === style_code,
      )?.productVariantAttributes,
    }),
  );
  const listed = new Set(items.map(({ productCode }) => productCode));
  const onlyLocal = local.filter(({ productCode }) => !listed.has(productCode));
  const room = MAX_FAVOURITES_COUNT - items.length;

  return {
    items,
    onlyLocalItems: onlyLocal.slice(0, Math.max(room, 0)),
    favoritesSizeError: onlyLocal.length > room,
  };
}

export const getUnknownFavorites = (records: ProductRecord[], entries: FavoriteItem[]) =>
  entries.filter(
    ({ productCode }) => !records.some(({ product_code }) => product_code === productCode),
  );

export const getInvalidFavoritesProductItemsIds = (
  records: ProductRecord[],
  entries: FavoriteItem[],
) =>
  getUnknownFavorites(records, entries).flatMap(({ itemId, otherItemIds = [] }) =>
    itemId === undefined ? [] : [itemId, ...otherItemIds],
  );
