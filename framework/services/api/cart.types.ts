import type { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import type { ProductRecord, ProductVariantRecord, StockStatus } from './catalogue.types';

/** Names a top-up cart; without one the gateway finds the bag by the access token. */
export type CartToken = string | null;

export interface CartTokens {
  cartToken?: CartToken;
  guestCartToken?: CartToken;
}

export interface EGiftOptions {
  hps_giftcard_message?: string | null;
  hps_giftcard_recipient_email?: string | null;
  hps_giftcard_recipient_name?: string | null;
  hps_giftcard_sender_email?: string | null;
  hps_giftcard_sender_name?: string | null;
}

export interface ProductShippingMethod {
  carrier_code: string;
  carrier_service_code?: string;
  label?: string;
  title?: string;
}

export interface OrderedProduct extends ProductRecord {
  shipping_methods?: ProductShippingMethod[];
}

export interface CartLine {
  item_id: number;
  /** The size's code; for simple and virtual lines the product's own. */
  sku: string;
  name?: string;
  quantity?: number;
  price?: number;
  quote_id?: number | string;
  /** "simple", "virtual" for an eGift card, anything else for a product with sizes. */
  product_type: string;
  /** The lighter cart calls leave the product and its variant out. */
  ordered_product?: OrderedProduct;
  ordered_variant?: ProductVariantRecord;
  extension_attributes?: {
    is_free_gift?: boolean;
    image_url?: string;
    parent_product_sku?: string;
    egift_options?: EGiftOptions | null;
    top_up_card_number?: string | number;
    product_media?: { file?: string }[];
  };
}

export interface CartAddress {
  city?: string;
  street?: string[] | null;
  country_id?: string;
  custom_attributes?: { attribute_code: string; value: string }[];
  email?: string;
  first_name?: string;
  last_name?: string;
  telephone?: string;
  /** Click and collect only. */
  store?: { code?: string; name?: string };
}

export interface ShippingMethod {
  carrier_code: string;
  method_code: string;
  carrier_title?: string;
  method_title?: string;
  amount?: number;
  base_amount?: number;
  available?: boolean;
  error_message?: string;
  price_excl_tax?: number;
  price_incl_tax?: number;
  extension_attributes?: {
    start_cutoff_time?: string;
    end_cutoff_time?: string;
    oms_lead_time?: string;
    is_eligible_for_hfd_booking?: boolean;
  }[];
}

export interface AddressFormOption {
  value: string;
  label: string;
  parent?: { value: string };
}

export interface AddressFormInput {
  code: string;
  frontend_input_type?: string;
  frontend_label?: string;
  /** An option whose value is empty is no choice: it names the placeholder. */
  options?: AddressFormOption[];
  required?: boolean;
  visible?: boolean;
  /** The field whose choice narrows this field's options. */
  parent?: { code: string } | null;
}

export interface CartShipping {
  address?: CartAddress;
  method?: ShippingMethod | null;
  extension_attributes?: { click_and_collect_type?: string };
}

export interface CartPaymentMethod {
  code: string;
  title?: string;
}

export interface CartDelivery {
  /** Only the first is used. */
  shipping_addresses?: CartShipping[];
  billing_address?: CartAddress | null;
  delivery_address_form_inputs?: AddressFormInput[];
}

export interface CartRecord {
  id: number;
  items?: CartLine[];
  /** Comma-separated. */
  applied_rule_ids?: string;
  applied_rule_ids_with_discount?: string;
  promotion_discounts?: { rule_id: number; discount_amount?: { base_amount?: number } | null }[];
  extension_attributes?: {
    has_exclusive_coupon?: boolean;
    is_locked?: boolean;
    applied_pdr_voucher_codes?: string[];
    applied_pdr_offer_code?: string;
    plendor_voucher_discount?: number;
    loyalty_type?: LoyaltyPrograms;
    /** What cash on delivery would add, whether or not it is chosen. */
    surcharge?: { amount?: number };
    mobile_number_verified?: boolean;
  };
  customer?: { first_name?: string; last_name?: string };
  delivery?: CartDelivery;
  payment?: {
    applicable_payment_methods?: CartPaymentMethod[];
    selected_payment_method?: CartPaymentMethod;
  };
  hps_redemption_card_number?: string | number;
}

/** All absent while no eGift card is redeemed. */
export interface EGiftTotals {
  hps_redeemed_amount?: number;
  /** What the card keeps after the redemption. */
  hps_current_balance?: number;
  hps_payable_balance?: number;
}

export interface CartTotals extends EGiftTotals {
  items_quantity?: number;
  base_grand_total: number;
  subtotal: number;
  subtotal_incl_tax: number;
  /** New totals are laid over the old ones, so a null takes an amount away. */
  shipping_incl_tax?: number | null;
  /** Negative. */
  discount_amount?: number | null;
  coupon_code?: string | number;
  total_segments?: { code: string; value: number }[];
  items?: { item_id: number; quantity?: number; product_type: string }[];
}

export interface CartData {
  cart: CartRecord;
  totals: CartTotals;
}

/** What the lighter calls answer: the lines lack their product records. */
export type ShortCartData = CartData;

/** The answer to removing a line. When it has no totals, the earlier ones stay. */
export type CartRemovalAnswer = Pick<CartData, 'cart'> & Partial<CartData>;

export interface CartLineReference {
  item_id: number;
}

export interface BulkCartAnswer {
  cart?: { items?: { item_id?: number; was_operation_successful?: boolean }[] };
  totals: CartTotals;
}

export interface ConfigurableItemOption {
  option_id: number | string;
  option_value_id: number | string;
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

/** The body that adds, replaces or re-counts a line. */
export interface CartLineRequest {
  item_id?: number;
  parent_product_sku: string;
  child_product_sku?: string;
  quantity: number;
  product_type?: string;
  product_option?: {
    extension_attributes: {
      configurable_item_options?: ConfigurableItemOption[];
      hps_giftcard_item_option?: EGiftOptions & { hps_custom_giftcard_amount: number | string };
    };
  };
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
  actual_available_quantity?: number;
  actual_stock_status: StockStatus;
}

export interface AppliedCoupon {
  code: string;
  details?: { rule_id: number | string };
}

/** A code of digits alone can come as a number. */
export interface AppliedCouponAnswer extends Omit<AppliedCoupon, 'code'> {
  code?: string | number;
}

export interface CartOffer {
  offerCode: string;
  offerType: string;
}

export interface BenefitsToRemove {
  is_offer_enabled: boolean;
  is_promocode_enabled: boolean;
  is_vouchers_enabled: boolean;
}

export interface DynamicPromotionsRequest {
  subtotal: number;
  applied_rules: string;
  items: Pick<CartLine, 'sku' | 'quantity' | 'price'>[];
}

export interface ItemDynamicPromotion {
  sku: string;
  labels?: { promotion_nid: number | string; label?: string; link?: string }[];
}

export interface FreeDeliveryConfig {
  configuration?: { path: string; value: string | number }[];
}
