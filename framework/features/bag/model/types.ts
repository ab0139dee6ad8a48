import type { GiftCardPersonalisation } from '@framework/core/constants/shopping';
import type { ValueOf } from '@framework/core/utils/types';
import type { UIStockStatuses } from '@framework/features/catalogue/model/enums';
import type { PlpProduct, ProductAttributeItem } from '@framework/features/catalogue/model/types';
import type { CartRecord, CartTotals } from '@framework/services/api/cart.types';
import type {
  ProductCategorisation,
  ProductPromotion,
  ProductRecord,
  TagManagerAttributes,
} from '@framework/services/api/catalogue.types';

/** `cart` is null after a change that answered with totals alone, until the next full read. */
export interface StoredCartData {
  cart: CartRecord | null;
  totals: CartTotals | null;
}

export interface CartItemStock {
  availableQuantity?: number;
  maxQuantity?: number;
  status: ValueOf<typeof UIStockStatuses>;
}

export interface CartItemPrice {
  amount?: number;
  finalAmount?: number;
  currency: string;
  percentOff: number;
  promotions?: ProductPromotion[];
}

export interface CartItemDynamicPromotion {
  id: number | string;
  label: string;
  linkLabel: string;
  link: string;
  promoInfo: ProductPromotion;
}

export interface CartItemCardData {
  email: string;
  name: string;
  cardNumber: string;
  personalisationOption: GiftCardPersonalisation;
}

interface CartItemTagAttributes extends TagManagerAttributes {
  id?: string;
  variant?: string;
  price?: number;
  dimension3?: string;
  dimension4?: number;
}

/** One line of the bag: a product, an eGift card or a free gift. */
export interface CartItem {
  analyticsDataType: 'cartItem';
  productType: 'product' | 'simple' | 'giftCard';
  itemId: number;
  styleCode: string;
  currentProductCode: string;
  currentProductVariantCode: string;
  name: string;
  quantity: number;
  collectionLabels: string[];
  stock: CartItemStock;
  price: CartItemPrice;
  styleRelatedProductsItem: ProductAttributeItem;
  isClickAndCollectAvailable: boolean;
  extension_attributes?: { tag_manager_attributes?: CartItemTagAttributes };
  categorisation?: ProductCategorisation[];
  freeGift?: boolean;
  sizeItem?: ProductAttributeItem;
  swatchImageForPDP?: string;
  dynamicPromotion?: CartItemDynamicPromotion | null;
  isOnlyOneVariantAndSize?: boolean;
  cardData?: CartItemCardData;
}

export interface CartTotal {
  price: {
    currency: string;
    /** Without delivery and the payment surcharge. */
    finalAmount: number;
    amount: number;
    discount: number;
    voucherDiscount: number;
  };
}

export interface CartItemsGroups {
  inStockItems: CartItem[];
  outOufStockItems: CartItem[];
  freeGiftItems: CartItem[];
  isOnlyOutOfStockItems: boolean;
}

export interface ShoppingCartTransformedData {
  total: CartTotal;
  items: CartItem[];
  itemsGroups: CartItemsGroups;
}

export type CartItemIdentity = Pick<
  CartItem,
  'itemId' | 'styleCode' | 'currentProductCode' | 'currentProductVariantCode'
>;

/** The line whose colour and size sheet is open, with its style's record. */
export interface CartItemDetails extends Omit<CartItemIdentity, 'styleCode'> {
  data: ProductRecord;
  quantity: number;
}

export interface VariantChoice {
  productCode: string;
  /** For a simple product, its own code. */
  productVariantCode: string;
}

export interface AddToCartPayload extends VariantChoice {
  /** A simple product needs none. */
  productDetailsData?: ProductRecord | null;
  type?: 'simple';
  quantity?: number;
  /** Read the whole bag afterwards. */
  shouldUpdateCartData?: boolean;
}

export interface QuantityChange {
  /** For analytics: its `quantity` is the size of the change. */
  updatedCartItem: CartItem;
  isItemQuantityIncreased: boolean;
}

export interface CartRecommendation {
  title?: string;
  items: PlpProduct[];
}

export interface PressedLine {
  sku: string;
  styleCode: string;
  variantCode: string;
}

export type MovedLine = VariantChoice & Pick<CartItem, 'itemId' | 'styleCode'>;

export interface FreeDeliveryData {
  isAvailable: boolean;
  eligibilityThreshold: number;
  /** In percent. */
  progress: number;
  remainedSum: number;
  currency: string;
}

interface ShoppingCartRouteParams {
  /** The data of a shared bag's link, to be merged into this bag. */
  sharedCartData?: string;
  /** The link arrived while the bag was on screen. */
  shouldReloadData?: boolean;
  isPromoCodeAdded?: boolean;
  isBenefitsAdded?: boolean;
  promoError?: string;
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    shoppingCart: ShoppingCartRouteParams | undefined;
  }
}
