import type { ProductCategorisation } from '@framework/services/api/catalogue.types';

/** The list from which a product was picked. */
export interface ItemListAttributes {
  itemListName?: string;
  itemListId?: string;
}

/** Opened from a list, or put in the bag. */
export type ItemListContext = 'pdp' | 'cart';

/** By product code followed by variant code. */
export type ByProductKey<Value> = Partial<Record<string, Value>>;

export type CartItemsCategories = ByProductKey<ProductCategorisation[]>;

export interface FirstOrderData {
  orderId?: string | number;
}

export interface AlgoliaAttributes {
  algoliaIndex: string | null;
  listId: string | null;
  /** Whether the list holds search results. */
  isSRP: boolean;
}

export interface PageData {
  name: string;
  params?: object;
  trackingScreenName: string;
}

export interface EcommerceItem {
  item_id: string;
  item_name?: string;
  item_brand: string;
  /** The whole path. Its parts follow as `item_category2`, `item_category3` and so on. */
  item_category?: string;
  item_variant?: string;
  item_stock: boolean;
  price: number;
  discount: number;
  discounted: boolean;
  quantity: number;
  currency?: string;
  /** For Dynamic Yield and Exponea; it never reaches Firebase. */
  metadata: { style_code: string; sku?: string; original_price?: number };
  item_list_id?: string;
  item_list_name?: string;
}

export interface CheckoutData {
  discount?: number;
  subtotal?: number;
  couponCode?: string | null;
  codFee?: number;
  deliveryFee?: number;
}

export interface EcommerceData {
  items: EcommerceItem[];
  currency?: string;
  value?: number;
  item_list_id?: string;
  item_list_name?: string;
  item_ids?: string;
  item_category_ids?: string;
  e_price?: number | string;
  e_item_category?: string;
  search_term?: string;
  coupon?: string | null;
  shipping_tier?: string;
  payment_type?: string;
  returneligibility?: string | boolean;

  // The rest serves the other services and is kept from Firebase.
  pageData?: PageData;
  /** In the order of the items. */
  itemSizeNames?: (string | undefined)[];
  checkoutData?: CheckoutData;
  context?: 'paymentMethodAdded' | 'paymentMade';
  additionalData?: { orderId: string; shippingCountry: string; shippingCity: string };
  isDyProduct?: boolean;
}

export interface PurchaseData extends EcommerceData {
  transaction_id?: string;
  shipping?: number;
  tax?: number;
}

export interface DyCartLine {
  productId?: string;
  quantity: number;
  itemPrice: number;
}

export interface DyAddToCartData {
  productId?: string;
  quantity: number;
  size: string;
  value?: number;
  cart?: DyCartLine[];
}

/** What the personalisation service said of the content block around a banner. */
export interface DyBannerMetadata {
  originType?: string;
  index?: number;
  decisionId?: string;
  variationId?: number | string;
}

export interface BannerClickData extends DyBannerMetadata {
  header?: string;
  slideHeader?: string;
  elementName?: string;
  elementType?:
    | 'internalRedirectCta'
    | 'bottomSheetItem'
    | 'nestedCta'
    | 'card'
    | 'hyperlink'
    | 'expandButton'
    | 'collapseButton';
}

export interface BannerInteraction extends BannerClickData {
  screenName: string;
  screenClassType: string;
  campaignPageName: string;
  interactionType: 'swipe' | 'click';
  campaignType?: 'banner';
}

export interface SelectedBannerData extends BannerClickData {
  pageName: string;
  screenName: string;
}

export interface PurchaseEventError {
  reason: string;
  orderId?: string | number;
  error?: unknown;
  url?: string;
  statusCode?: number;
  description?: string;
}

/** Which of a screen's lists is meant. */
export interface ListInfo {
  index: number;
  title: string;
}

export interface ListEntry<Item> {
  item: Item;
  index: number;
}

export interface DyPage {
  type?: 'HOMEPAGE' | 'CATEGORY' | 'PRODUCT' | 'CART' | 'POST' | 'OTHER';
  data?: string[];
}
