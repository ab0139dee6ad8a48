import type { ProductRecord, ProductVariantRecord, StockStatus } from './catalogue.types';

/** Names a top-up cart; without one the gateway finds the bag by the access token. */
export type CartToken = string | null;

export interface CartTokens {
  cartToken?: CartToken;
  guestCartToken?: CartToken;
}

export interface ShortCartLine {
  item_id: number;
  sku: string;
  price: number;
  quantity: number;
}

export interface CartLine extends ShortCartLine {
  product_type?: string;
  is_free_gift?: boolean;
  ordered_product?: ProductRecord;
  ordered_variant?: ProductVariantRecord;
}

export interface CartTotals {
  subtotal: number;
  base_grand_total: number;
  coupon_code?: string;
}

export interface CartData<Line = CartLine> {
  cart: {
    id: number;
    items: Line[];
    applied_rule_ids?: string;
    extension_attributes?: { is_locked?: boolean };
  };
  totals: CartTotals;
}

export type ShortCartData = CartData<ShortCartLine>;

export type BulkUpdatedCartData = CartData<{ item_id: number; was_operation_successful: boolean }>;

export interface ConfigurableItemOption {
  option_id: number | string;
  option_value_id: string;
}

export interface VariantLine {
  productCode: string;
  productVariantCode?: string | null;
  quantity?: number;
}

export interface ConfigurableLine extends VariantLine {
  configurableItemOptions: ConfigurableItemOption[];
}

export interface LineQuantity extends VariantLine {
  itemId: number;
  productType?: string;
}

export interface GiftCardDetails {
  amount: number;
  senderName?: string | null;
  senderEmail?: string | null;
  recipientName?: string | null;
  recipientEmail?: string | null;
}

export interface NewGiftCardLine extends GiftCardDetails {
  productCode: string;
  productType: string;
  senderMessage?: string | null;
  quantity?: number;
}

export interface GiftCardLineChange extends GiftCardDetails {
  itemId: number;
  sku: string;
  message?: string | null;
}

export interface StockQuestion {
  item_id: number;
  customer_desired_quantity: number;
  parent_product_sku?: string;
  child_product_sku?: string;
  product_type?: 'virtual' | 'simple';
}

export interface StockAnswer {
  item_id: number;
  customer_desired_quantity: number;
  actual_available_quantity: number;
  actual_stock_status: StockStatus;
}

export interface AppliedCoupon {
  code?: string;
  details?: { rule_id?: number };
}

export interface BenefitsToRemove {
  is_offer_enabled: boolean;
  is_promocode_enabled: boolean;
  is_vouchers_enabled: boolean;
}

export interface DynamicPromotionsRequest {
  subtotal: number;
  applied_rules: string;
  items: { sku: string; quantity: number; price: number }[];
}
