/*
 * Creates, reads and changes the customer's wishlist through the gateway. The list has to be
 * created before it can be read. Items are added by product, but removed by their numeric item
 * ids.
 */
import type { GatewayClient } from './gateway/request';
import { Paths } from './Paths';
import type {
  AddedWishlistItem,
  NewWishlistItem,
  Wishlist,
  WishlistTotals,
} from './wishlist.types';

export const wishlistEndpoints = (http: GatewayClient) => ({
  createWishlist: () => http.post(Paths.wishlist, {}),

  /** Fails with "MISSING_WISHLIST" until one has been created. */
  getWishlist: () => http.get<Wishlist>(Paths.wishlist),

  getWishlistTotals: () => http.get<WishlistTotals>(`${Paths.wishlist}/totals`),

  getWishlistWithPagination: ({ page, itemsPerPage }: { page: number; itemsPerPage: number }) =>
    http.get<Wishlist>(`${Paths.wishlist}/items/search`, {
      params: { page_size: itemsPerPage, page_number: page },
    }),

  addProductsToWishlist: (items: NewWishlistItem[]) =>
    http.post<AddedWishlistItem[]>(`${Paths.wishlist}/item`, { items }),

  removeProductFromWishlist: (itemId: number) => http.remove([Paths.wishlist, 'item', itemId]),

  // Removes several items in one request, with the ids in the query and not in the path.
  removeProductsFromWishlist: (itemIds: number[]) =>
    http.remove(`${Paths.wishlist}/items`, { params: { item_id: itemIds } }),
});
