/*
 * Tracks how far an order has come and derives the delivery type, arrival and return deadline from
 * it. advanceOrder writes to the order in place and puts the newest history entry first, and the
 * readers below search that history rather than order.status.
 */
import type { OrderDeliveryType } from '@framework/services/api/orders.types';

import { shippingOf } from '../checkout/state.ts';
import type { Order } from './orders.ts';

export const DAY_MS = 86_400_000;
export const RETURN_DAYS = 14;
/** How long a store keeps an order, from the day it was placed. */
export const COLLECTION_DAYS = 7;

const COLLECTION_TYPES = ['ship_to_store', 'pudo_pickup', 'reserve_and_collect'] as const;
const HISTORY_NAMES: Partial<Record<string, string>> = { COLLECTED: 'collected_by_customer' };
const ARRIVALS = new Set(['delivered', 'collected_by_customer', 'complete']);

/**
 * UTC to the second, as "YYYY-MM-DD HH:MM:SS"; the first ten characters serve callers as a
 * sortable day.
 */
export const toWireTime = (date: Date) => date.toISOString().slice(0, 19).replace('T', ' ');

/**
 * Undefined means that the cart has no shipping at all; shipping with an unlisted collection type
 * counts as home delivery.
 */
export function deliveryTypeOf({ cart }: Order): OrderDeliveryType | undefined {
  const shipping = shippingOf(cart);
  const named = shipping?.extension_attributes?.click_and_collect_type;
  return shipping && (COLLECTION_TYPES.find((type) => type === named) ?? 'home_delivery');
}

/** Moves an order on, as the warehouse would. */
export function advanceOrder(order: Order, status: string, at = new Date()) {
  // Without shipping, 'DELIVERED' is recorded as 'complete'. Otherwise 'COLLECTED' becomes
  // 'collected_by_customer' and a status such as 'OUT FOR DELIVERY' becomes 'out_for_delivery'.
  const isSentByEmail = status === 'DELIVERED' && !deliveryTypeOf(order);
  const name = isSentByEmail
    ? 'complete'
    : (HISTORY_NAMES[status] ?? status.toLowerCase().replaceAll(' ', '_'));
  order.status = status;
  order.history = [{ status: name, at }, ...(order.history ?? [])];
}

/**
 * With the newest entry first, the latest arrival wins if several are recorded.
 */
export const arrivalOf = (order: Order) =>
  order.history?.find(({ status }) => ARRIVALS.has(status))?.at;

export const hasLeftWarehouse = (order: Order) =>
  !!order.history?.some(({ status }) => !['processing', 'cancelled', 'refunded'].includes(status));

/** The last day for returns, once the order has arrived. */
export function returnExpirationOf(order: Order) {
  // An arrival on the 1st gives the 15th, as a UTC day without a time.
  const arrival = arrivalOf(order);
  return arrival
    ? new Date(arrival.getTime() + RETURN_DAYS * DAY_MS).toISOString().slice(0, 10)
    : null;
}
