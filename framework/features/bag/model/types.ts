import type { ProductAttributeItem, ProductPrice } from '@framework/features/catalogue/model/types';
import type {
  ExternalAttributes,
  ProductCategorisation,
  ProductPromotion,
} from '@framework/services/api/catalogue.types';

export interface CartItemStock {
  availableQuantity?: number;
  maxQuantity?: number;
  /** Partially: this choice is gone, but another size or colour could serve. */
  status: 'in-stock' | 'out-of-stock' | 'partially-out-of-stock';
}

export interface CartItemPrice extends ProductPrice {
  promotions?: ProductPromotion[];
}

export interface CartItemDynamicPromotion {
  id: number | string;
  label: string;
  linkLabel: string;
  link?: string;
  promoInfo: ProductPromotion;
}

export interface CartItemCardData {
  email: string;
  name: string;
  cardNumber: string;
  personalisationOption: 'gift' | 'forMe';
}

/** A line of the bag, of checkout or of an order. */
export interface CartItem {
  analyticsDataType: 'cartItem';
  productType: 'product' | 'simple' | 'giftCard';
  itemId: number;
  name: string;
  quantity: number;
  styleCode: string;
  currentProductCode: string;
  currentProductVariantCode: string;
  collectionLabels: string[];
  stock: CartItemStock;
  price: CartItemPrice;
  styleRelatedProductsItem: ProductAttributeItem;
  extension_attributes?: ExternalAttributes;
  categorisation?: ProductCategorisation[];
  isClickAndCollectAvailable: boolean;

  /** Products and free gifts. */
  freeGift?: boolean;
  sizeItem?: ProductAttributeItem;
  swatchImageForPDP?: string;
  dynamicPromotion?: CartItemDynamicPromotion | null;
  isOnlyOneVariantAndSize?: boolean;

  /** eGift cards. */
  cardData?: CartItemCardData;
}
