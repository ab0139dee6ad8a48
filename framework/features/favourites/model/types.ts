import type {
  PlpProduct,
  PreviewPreaccessModeInfo,
  ProductDetailsModel,
} from '@framework/features/catalogue/model/types';
import type { WishlistOption } from '@framework/services/api/wishlist.types';

/** One favourite as the device keeps it. Entries are unique by `productCode`. */
export interface FavoriteItem {
  productCode: string;
  styleCode?: string;
  productVariantCode?: string;
  /** The chosen variant as the account's wishlist names it. */
  options?: WishlistOption[];
  /** The wishlist's id for this entry. Absent until the wishlist has accepted it. */
  itemId?: number;
  /** The wishlist's ids for the same product in further sizes. */
  otherItemIds?: number[];
  /** Added before the shopper signed in. Her wishlist has the entry once there is an `itemId`. */
  isFromGuest?: boolean;
  /** Picks the variant by its labels, such as a size found by My Fit. */
  productVariantAttributes?: { code: string; name: string }[];
}

/** One favourite as the screen shows it. */
export interface FavoriteProductModel extends ProductDetailsModel {
  currentProductVariantCode: string | null;
  previewPreaccessMode: PreviewPreaccessModeInfo | null;
  /** In preview, or in a pre-access window that this customer is not admitted to. */
  isLockedForPurchase: boolean;
}

/** What every callback of a heart receives: the entry, the product as shown, and where it was. */
export type ToggleArguments = [
  entry: FavoriteItem,
  product: PlpProduct | ProductDetailsModel,
  context?: { bannerName?: string },
];

export type ToggleCallback = (...args: ToggleArguments) => void;
