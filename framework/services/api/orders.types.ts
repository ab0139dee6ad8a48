export type OrderId = string | number;

export interface OrderRecord {
  id: string;
  items: { product_code: string }[];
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
