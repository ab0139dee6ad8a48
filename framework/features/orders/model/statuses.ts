import { toSentenceCase } from '@framework/core/utils/text';
import { injectLocaleService } from '@framework/services/inject';

export const ORDER_PENDING_PAYMENT = 'PENDING PAYMENT';
export const ORDER_PROCESSING = 'PROCESSING';
export const ORDER_DISPATCHED = 'DISPATCHED';
export const ORDER_IN_TRANSIT = 'IN TRANSIT';
export const ORDER_DELIVERED = 'DELIVERED';
/** At one of our stores. */
export const ORDER_READY_FOR_COLLECTION = 'READY FOR COLLECTION';
/** At a pick-up point, or reserved from a store's own stock. */
export const ORDER_READY_TO_COLLECT = 'READY_TO_COLLECT';
export const ORDER_COLLECTED = 'COLLECTED';
export const ORDER_CANCELLED = 'CANCELLED';
export const ORDER_FAILED_PICKUP = 'FAILED PICKUP';

export const isOrderSentBack = (status?: string) => status === 'RETURNED' || status === 'REFUNDED';

export const isOrderCalledOff = (status?: string) =>
  status === ORDER_CANCELLED || status === ORDER_FAILED_PICKUP;

/** The goods have reached the customer, whatever became of them afterwards. */
export const getIsOrderCompleted = (status?: string) =>
  status === ORDER_DELIVERED || status === ORDER_COLLECTED || isOrderSentBack(status);

/** A status that has no text yet shows in the back end's words. */
export function getOrderStatusName(status = '') {
  const { t, hasText } = injectLocaleService();
  const key = `myOrders.statuses.${status}`;
  return status && hasText(key) ? t(key) : toSentenceCase(status.replaceAll('_', ' '));
}
