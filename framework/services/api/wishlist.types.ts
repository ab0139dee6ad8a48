/** Sent as numbers; the answer may hold texts. */
export interface WishlistOption {
  id: number | string;
  value: number | string;
}

export interface WishlistItem {
  item_id: number;
  product_code: string;
  style_code: string;
  options?: WishlistOption[];
}

/**
 * `items` can be missing altogether, so treat undefined like an empty list.
 */
export interface Wishlist {
  items?: WishlistItem[];
}

export interface WishlistTotals {
  items_count?: number;
}

export interface NewWishlistItem {
  sku: string;
  options?: WishlistOption[];
}

/**
 * Each record has its own `status`, so look at it for every product added.
 */
export interface AddedWishlistItem {
  product_code: string;
  status: boolean;
  wishlist_item_id: number;
}
