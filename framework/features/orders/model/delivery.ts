import { DELIVERY_METHOD_VIRTUAL } from '@framework/core/constants/delivery';
import type { OrderRecord, OrderShipping } from '@framework/services/api/orders.types';

export const getOrderShipping = (order: OrderRecord) =>
  order.extension_attributes?.shipping_assignments?.[0]?.shipping;

/** An order that is not shipped at all, as one of eGift cards, is virtual. */
export const selectDeliveryMethod = (shipping?: OrderShipping) =>
  (shipping?.method && shipping.extension_attributes?.click_and_collect_type) ||
  DELIVERY_METHOD_VIRTUAL;
