/*
 * Picks delivery facts out of an order's nested optional fields, using the first shipping
 * assignment and its first track, and tells collected orders from home and virtual ones.
 */
import { DELIVERY_METHOD_VIRTUAL } from '@framework/core/constants/delivery';
import { toSentenceCase } from '@framework/core/utils/text';
import type {
  OrderDeliveryType,
  OrderRecord,
  OrderShipping,
} from '@framework/services/api/orders.types';

export type DeliveryMethod = OrderDeliveryType | typeof DELIVERY_METHOD_VIRTUAL;

export const getOrderShipping = (order: OrderRecord) =>
  order.extension_attributes?.shipping_assignments?.[0]?.shipping;

/** An order that is not shipped at all, as one of eGift cards, is virtual. */
export const selectDeliveryMethod = (shipping?: OrderShipping): DeliveryMethod =>
  (shipping?.method && shipping.extension_attributes?.click_and_collect_type) ||
  DELIVERY_METHOD_VIRTUAL;

/**
 * Whatever is neither of these two counts as collection, including a type added to
 * OrderDeliveryType later.
 */
export const isCollectedByCustomer = (method: DeliveryMethod) =>
  method !== 'home_delivery' && method !== DELIVERY_METHOD_VIRTUAL;

export const getTracking = (shipping?: OrderShipping) => ({
  carrierName: toSentenceCase(shipping?.track?.[0]?.title ?? ''),
  trackId: shipping?.track?.[0]?.track_number ?? '',
});

/**
 * When several entries match, the history's own order decides which one is returned, not the order
 * of the arguments.
 */
export const findHistoryEntry = (order: OrderRecord, ...statuses: string[]) =>
  order.status_histories?.find(({ status }) => statuses.includes(status));
