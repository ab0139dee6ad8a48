/*
 * Turns an order's record and the items still held into the facts the return screens work with,
 * and updates the list of returns after a cancellation. The first record in `order_return` is
 * taken as the latest throughout, and it alone decides whether a return is running. Eligibility
 * combines what `prepareReturnProducts` finds returnable with the expiry date.
 */
import dayjs from 'dayjs';

import { ORDER_RETURN_STATUSES as STATUSES } from '@framework/core/constants/shopping';
import type { OrderItem } from '@framework/features/orders/model/orderItems';
import { isCancelledReturn } from '@framework/features/orders/model/orderList';
import { isWhollyCancelled } from '@framework/features/orders/model/sections';
import { getIsOrderCompleted } from '@framework/features/orders/model/statuses';
import type { OrderRecord, ReturnRecord, ReturnStatus } from '@framework/services/api/orders.types';
import { injectLocaleService } from '@framework/services/inject';

import { prepareReturnProducts } from './promotions';

export type OrderReturnData = ReturnType<typeof prepareOrderReturnData>;

/**
 * The statuses that block another return. The last of them still counts as running but can no
 * longer be cancelled.
 */
const IN_PROGRESS: ReturnStatus[] = [
  STATUSES.requestRaised,
  STATUSES.requestAccepted,
  STATUSES.courierAssigned,
  STATUSES.collectionInitiated,
  STATUSES.goodsCollected,
];

/** A date alone is read in the device's time, so the window lasts to the end of that day. */
export const isReturnDatePassed = (returnExpiration?: string | null) =>
  !!returnExpiration && dayjs().isAfter(dayjs(returnExpiration).add(1, 'day'));

/** No other return can be requested until it has ended. */
export const hasRunningReturn = ({ order_return: returns }: OrderRecord) => {
  const latest = returns?.at(0);
  // A record without items doesn't count as running, whatever its status.
  return !!latest?.items?.length && IN_PROGRESS.includes(latest.return_status_key);
};

export function prepareOrderReturnData(order: OrderRecord, heldItems: OrderItem[], locale: string) {
  const returns = order.order_return ?? [];
  const latest = returns.at(0);
  const expiration = order.extension_attributes?.return_expiration;
  // The `null` matters: dayjs reads `undefined` as the present moment but `null` as an invalid
  // date. Without it, an order with no expiry date would show today as its last day.
  const lastDay = dayjs(expiration ?? null).locale(locale);
  const { eligibleProducts, promoEligibleProducts } = prepareReturnProducts(heldItems);
  // A promotion counts as one here, which is enough because only zero or more is asked.
  const isOnlineReturnEligible = eligibleProducts.length + promoEligibleProducts.length > 0;

  // `isReturnCancelable` is also true when there is no return, so read it together with
  // `isReturnInitiated`. `isFirstOnlineReturn` holds for an empty list and when all earlier
  // returns were cancelled. With 10 May as the last day, `isReturnEligible` turns false once 11
  // May has begun, yet `returnExpiration` remains, so the text can still name the day.
  return {
    isReturnSectionVisible: getIsOrderCompleted(order.status) && !isWhollyCancelled(order),
    isOnlineReturnEligible,
    isReturnEligible: isOnlineReturnEligible && !isReturnDatePassed(expiration),
    isReturnInitiated: hasRunningReturn(order),
    isReturnCancelable: latest?.return_status_key !== STATUSES.goodsCollected,
    isAllItemsReturned:
      !!order.items?.length && heldItems.length === 0 && !isWhollyCancelled(order),
    isFirstOnlineReturn: returns.every(isCancelledReturn),
    returnExpiration:
      isOnlineReturnEligible && lastDay.isValid()
        ? injectLocaleService().joinList([lastDay.format('DD MMM'), lastDay.format('YYYY')])
        : null,
    incrementId: latest?.increment_id ?? '',
    returnDescription: latest?.return_description ?? '',
  };
}

/** The order's returns once the latest is cancelled. The gateway may answer without a record. */
export function prepareReturnData(
  cancelAnswer: Partial<ReturnRecord> | null,
  returns?: ReturnRecord[] | null,
): ReturnRecord[] {
  // Marks the latest return as cancelled in a copy and leaves the older records as they are; a
  // missing list becomes an empty one.
  const earlier = (returns ?? []).map((record, index) =>
    index === 0 ? { ...record, return_status_key: STATUSES.customerCancelledReturn } : record,
  );
  // The status decides whether the answer counts as a record. With one return in the list, an
  // answer that has a status gives two records, the answer first; one without gives just the
  // marked return.
  const return_status_key = cancelAnswer?.return_status_key;
  return return_status_key ? [{ ...cancelAnswer, return_status_key }, ...earlier] : earlier;
}
