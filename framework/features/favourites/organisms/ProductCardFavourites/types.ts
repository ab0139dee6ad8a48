import type {
  ProductAttributeItem,
  ProductDetailsModel,
} from '@framework/features/catalogue/model/types';
import type { ProductPromotion } from '@framework/services/api/catalogue.types';

import type { FavoriteItem, FavoriteProductModel } from '../../model/types';

/** The size guide shows the card for products that are no favourites. */
export type CardProduct = ProductDetailsModel & Partial<FavoriteProductModel>;

export interface ProductCardFavouritesProps<Product extends CardProduct> {
  product: Product;
  onPress?: (product: Product) => void;
  onDeletePress?: (entry: FavoriteItem, product: Product) => void;
  onMoveToBagPress?: (productCode: string, variantCode: string, productType?: string) => void;
  onSizeSelectorPress?: (product: Product) => void;
  onPromotionPress?: (promotion: ProductPromotion) => void;
  moveToBagLoading?: boolean;
  selectedProductCode?: string;
  withActions?: boolean;
  isSquareImage?: boolean;
  /** Says that the chosen size is sold out inside the size selector, not under the details. */
  isOutofStockShowonDropdown?: boolean;
  testID?: string;
}

export interface CardPartProps {
  product: CardProduct;
  currentSize?: ProductAttributeItem;
  isSoldOut: boolean;
  testID: string;
}
