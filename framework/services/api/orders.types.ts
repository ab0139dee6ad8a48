import type { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import type { ORDER_RETURN_STATUSES } from '@framework/core/constants/shopping';
import type { ValueOf } from '@framework/core/utils/types';
import type { ProductRecord } from './catalogue.types';

export type OrderId = string | number;

export type OrderDeliveryType =
  'home_delivery' | 'ship_to_store' | 'pudo_pickup' | 'reserve_and_collect';

export interface OrderLineTotals {
  qty_ordered?: number;
  qty_canceled?: number;
  qty_refunded?: number;
  qty_returned?: number;
  qty_shipped?: number;
  original_price?: number;
  price_incl_tax?: number;
  base_price?: number;
  price?: number;
}

export interface OrderLine {
  id: number;
  product_code: string;
  name?: string;
  ordered_product?: ProductRecord;
  ordered_variant?: { product_code: string };
  totals?: OrderLineTotals;
  /** Promotion ids joined by ",". */
  applied_rule_ids?: string | null;
  applied_rule_ids_with_discount?: string | null;
  auto_select?: boolean;
  extension_attributes?: { is_free_gift?: boolean; image_url?: string };
  /** eGift cards: the first entry holds the personalisation as JSON. */
  product_options?: string[];
}

export interface OrderAddress {
  city?: string;
  street?: string[];
  country_id?: string;
  /** The address form's fields, by code. */
  extension_attributes?: Record<string, string | null>;
}

export interface OrderShipping {
  /** The carrier's code and the method's, joined by "_". */
  method?: string;
  address?: OrderAddress;
  extension_attributes?: {
    /** Home delivery has its value here too. */
    click_and_collect_type?: OrderDeliveryType;
    carrier_code?: string;
    track_id?: string;
    store_code?: string;
    store_title?: string;
    store_phone?: string | null;
    store_address?: { code: string; value: string }[];
    store_latitude?: string;
    store_longitude?: string;
  };
  track?: { title?: string; track_number?: string }[];
}

export type ReturnStatus = ValueOf<typeof ORDER_RETURN_STATUSES>;

export interface ReturnLine {
  order_item_id: number;
  qty_requested?: number;
  qty_returned?: number | null;
  /** The id of a return reason. */
  reason?: string;
  extension_attributes?: {
    qty_rejected?: number;
    customer_status?: string;
    reason_description?: { reason_description?: string }[];
  };
}

export interface ReturnRecord {
  order_id?: OrderId;
  increment_id?: string;
  store_id?: number | string;
  return_status_key: ReturnStatus;
  return_status?: string;
  return_description?: string;
  /** The address of the printable label. */
  awb_path?: string | null;
  items?: ReturnLine[];
}

/** Which keys are present tells how the order was paid. */
export interface OrderPaymentEntry {
  key: string;
  value?: string;
}

export interface OrderTotals {
  base_grand_total?: number;
  grand_total?: number;
  subtotal_incl_tax?: number;
  discount_amount?: number | null;
  tax_amount?: number;
  shipping_incl_tax?: number | string | null;
}

export interface OrderRecord {
  id: string;
  number?: string;
  status?: string;
  /** "YYYY-MM-DD HH:mm:ss", in UTC. */
  created_at?: string;
  status_histories?: { status: string; created_at?: string }[];
  /** The latest first. */
  order_return?: ReturnRecord[] | null;
  contact_info?: { firstname?: string; lastname?: string; email?: string; telephone?: string };
  billing_address?: OrderAddress;
  items?: OrderLine[];
  totals?: OrderTotals;
  /** Amounts are in the order's currency. */
  currency?: {
    order_currency_code?: string;
    base_currency_code?: string;
    global_currency_code?: string;
    store_currency_code?: string;
  };
  /** The promotions' names joined by ", ", in the order of their ids. */
  discount_description?: string | null;
  applied_rule_ids?: string | null;
  extension_attributes?: {
    shipping_assignments?: { shipping?: OrderShipping }[];
    top_up_card_number?: string | number;
    payment_additional_info?: OrderPaymentEntry[];
    surcharge?: number;
    is_return_eligible?: boolean;
    /** A date alone stands for the whole of that day. */
    return_expiration?: string | null;
  };
  loyalty_type?: LoyaltyPrograms;
  loyalty_card?: string;
  plendor_accrued_points?: number;
  plendor_voucher_discount?: number | string;
  ilvo_payment_value?: number;
  /** Negative. */
  ostrelle_redeemed_points?: number;
  ostrelle_accrued_points?: number;
  /** Set when the loyalty service was down as the order was placed. */
  clm_decouple_mode_message?: string;
}

export interface LatestOrder {
  latest_order?: OrderRecord | null;
}

export interface OrderList {
  orders: OrderRecord[];
  page: number;
  items_per_page?: number;
  total_results: number;
}

export interface FirstOrder {
  order_id?: OrderId | null;
}

export interface ReturnOption {
  id: number;
  label?: string;
}

export interface ReturnsConfig {
  /** In days. */
  return_period?: number;
  resolutions: ReturnOption[];
  return_reasons: ReturnOption[];
  rma_status?: unknown[];
}

export interface ReturnRequest {
  order_id: number;
  order_increment_id: string;
  store_id: number;
  items: { order_item_id: string; qty_requested: number; reason: number; resolution: string }[];
}
