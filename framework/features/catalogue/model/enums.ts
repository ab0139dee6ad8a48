/**
 * Holds the fixed strings for product types, media and stock, with `as const` so that each keeps
 * its literal type.
 */
export const ProductDetailItemType = { SIMPLE_PRODUCT: 'SimpleProduct' } as const;

export const TervaloProductMediaType = { IMAGE: 'image', VIDEO: 'video' } as const;

export const TervaloProductMediaLocation = {
  ASSETS_SWATCH: 'ASSETS_SWATCH',
  ASSETS_PDP: 'ASSETS_PDP',
  ASSETS_PLP: 'ASSETS_PLP',
  ASSETS_CART: 'ASSETS_CART',
  ASSETS_TEASER: 'ASSETS_TEASER',
} as const;

export const TervaloProductStockStatus = {
  IN_STOCK: 'in-stock',
  OUT_OF_STOCK: 'out-of-stock',
  LOW_STOCK: 'low-stock',
} as const;

/**
 * Shares its first two values with `TervaloProductStockStatus`, so those compare as equal. Low
 * stock has no counterpart here.
 */
export const UIStockStatuses = {
  IN_STOCK: 'in-stock',
  OUT_OF_STOCK: 'out-of-stock',
  /** This size or colour is out, but another one can be had. */
  PARTIALLY_OUT_OF_STOCK: 'partially-out-of-stock',
} as const;
