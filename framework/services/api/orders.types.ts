import type { ProductRecord } from './catalogue.types';

export type OrderId = string | number;

export type OrderDeliveryType =
  'home_delivery' | 'ship_to_store' | 'pudo_pickup' | 'reserve_and_collect';

export interface OrderLineTotals {
  qty_ordered: number;
  qty_canceled?: number;
  qty_refunded?: number;
  qty_returned?: number;
  qty_shipped?: number;
  original_price: number;
  price_incl_tax: number;
  base_price: number;
  price: number;
}

export interface OrderLine {
  id: number;
  product_code: string;
  name: string;
  ordered_product?: ProductRecord;
  ordered_variant?: { product_code: string };
  totals: OrderLineTotals;
  /** Promotion ids joined by ",". */
  applied_rule_ids?: string | null;
  applied_rule_ids_with_discount?: string | null;
  auto_select?: boolean;
  extension_attributes?: { is_free_gift?: boolean; image_url?: string };
  /** eGift cards: the first entry holds the personalisation as JSON. */
  product_options?: string[];
}

export interface OrderShipping {
  method?: string;
  /** Home delivery has its value here too. */
  extension_attributes?: { click_and_collect_type?: OrderDeliveryType };
}

export interface OrderTotals {
  base_grand_total: number;
  subtotal_incl_tax: number;
  discount_amount?: number;
  tax_amount?: number;
  shipping_incl_tax?: number | string;
}

export interface OrderRecord {
  id: string;
  number?: string;
  items: OrderLine[];
  totals?: OrderTotals;
  currency?: { order_currency_code?: string };
  /** The promotions' names joined by ", ", in the order of their ids. */
  discount_description?: string | null;
  applied_rule_ids?: string | null;
  extension_attributes?: {
    shipping_assignments?: { shipping?: OrderShipping }[];
    top_up_card_number?: string;
  };
}

export interface OrderList {
  orders: OrderRecord[];
  page: number;
  items_per_page: number;
  total_results: number;
}

export interface FirstOrder {
  order_id: OrderId | null;
}

export interface ReturnsConfig {
  /** In days. */
  return_period: number;
}

export interface ReturnRequest {
  order_id: number;
  order_increment_id: string;
  store_id: number;
  items: { order_item_id: string; qty_requested: number; reason: number; resolution: string }[];
}
