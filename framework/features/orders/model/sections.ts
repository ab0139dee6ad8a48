/*
 * Splits an order's items into sections by what became of their pieces, and works out which pieces
 * the customer still has. The work rests on deduct, which takes a number of pieces off an item, so
 * one item can appear in two sections with its quantity shared between them. The numbers come from
 * return records or from the totals of the order line.
 */
import { ORDER_RETURN_STATUSES } from '@framework/core/constants/shopping';
import { sumOf } from '@framework/features/analytics/model/items';
import type {
  OrderLine,
  OrderRecord,
  ReturnLine,
  ReturnRecord,
} from '@framework/services/api/orders.types';
import { injectLocaleService } from '@framework/services/inject';

import { isCollectedByCustomer, type DeliveryMethod } from './delivery';
import type { OrderItem } from './orderItems';
import { isCancelledReturn } from './orderList';
import {
  getIsOrderCompleted,
  isOrderSentBack,
  ORDER_CANCELLED,
  ORDER_COLLECTED,
  ORDER_DELIVERED,
  ORDER_PROCESSING,
} from './statuses';

export interface OrderItemsGroup {
  status: string;
  items: OrderItem[];
  title?: string;
}

/**
 * A returned count of 0 falls through to the request, hence || and not ??: 3 requested with 1
 * rejected gives 2.
 */
export const getReturnedQuantity = ({
  qty_returned,
  qty_requested = 0,
  extension_attributes,
}: ReturnLine) => qty_returned || qty_requested - (extension_attributes?.qty_rejected ?? 0);

const deduct = (items: OrderItem[], countOf: (item: OrderItem) => number) =>
  items.flatMap((item) => {
    const count = countOf(item);
    if (!count) return item;
    // Taking 2 off 5 leaves a copy with 3, so the caller's item stays as it was. Taking 2 off 2
    // leaves an empty array, which flatMap removes.
    return item.quantity > count ? { ...item, quantity: item.quantity - count } : [];
  });

export function getOrderedItemsWithoutReturnItems(
  items: OrderItem[],
  returnRecords?: ReturnRecord[] | null,
) {
  const lines = (returnRecords ?? [])
    .filter(
      (record) =>
        !isCancelledReturn(record) &&
        record.return_status_key !== ORDER_RETURN_STATUSES.returnRejected,
    )
    .flatMap((record) => record.items ?? []);
  return deduct(items, ({ itemId }) =>
    lines
      .filter((line) => line.order_item_id === itemId)
      .reduce((sum, line) => sum + getReturnedQuantity(line), 0),
  );
}

/** A piece that was refunded without being shipped never arrived either. */
function getCancelledQuantity({ totals }: Pick<OrderLine, 'totals'>) {
  const { qty_ordered = 1, qty_canceled = 0, qty_refunded = 0, qty_shipped = 0 } = totals ?? {};
  // Refunds count up to the number of unshipped pieces. With 3 ordered, 1 shipped and 2 refunded
  // the result is 2; with all 3 shipped it is 0.
  return Math.min(qty_canceled + qty_refunded, Math.max(qty_ordered - qty_shipped, qty_canceled));
}

/** Whatever the order's status says, none of it was delivered. */
export const isWhollyCancelled = ({ items }: Pick<OrderRecord, 'items'>) =>
  !!items?.length &&
  items.every((line) => getCancelledQuantity(line) === (line.totals?.qty_ordered ?? 1));

const countPieces = (items: OrderItem[]) => sumOf(items, ({ quantity }) => quantity);

/** The pieces that the customer still has. `notReturned` already lacks the pieces of her online returns. */
export function getHeldItems(products: OrderItem[], notReturned: OrderItem[], orderStatus: string) {
  const held = deduct(notReturned, (item) => {
    const { qty_ordered, qty_canceled = 0, qty_returned = 0, qty_refunded = 0 } = item.totals;
    // Online returns are already off the quantity and must not count twice. With 3 ordered, 2 left
    // and 2 returned, 1 was sent back online, so 1 more comes off.
    const sentBackOnline = qty_ordered - item.quantity;
    return qty_canceled + Math.max(qty_returned - sentBackOnline, qty_refunded - sentBackOnline, 0);
  });
  // A return at a store shows in the order's status alone until the refund is booked.
  const isAnyNamed = countPieces(held) < countPieces(deduct(products, getCancelledQuantity));
  return isOrderSentBack(orderStatus) && !isAnyNamed ? [] : held;
}

function getDeliveredSectionStatus(orderStatus: string, method: DeliveryMethod) {
  if (isOrderSentBack(orderStatus))
    return isCollectedByCustomer(method) ? ORDER_COLLECTED : ORDER_DELIVERED;
  return getIsOrderCompleted(orderStatus) ? orderStatus : ORDER_PROCESSING;
}

export function prepareGroupedProducts(
  products: OrderItem[],
  orderStatus: string,
  method: DeliveryMethod,
): OrderItemsGroup[] {
  if (orderStatus === ORDER_CANCELLED) return [{ status: ORDER_CANCELLED, items: products }];
  const sent = deduct(products, getCancelledQuantity);
  // The first two sections and the last complement each other: of 3 pieces with 1 cancelled, 2
  // show as sent and 1 as cancelled.
  return [
    {
      status: getDeliveredSectionStatus(orderStatus, method),
      items: sent.filter((item) => !item.freeGift),
    },
    {
      status: 'Gift',
      title: injectLocaleService().t('myOrders.giftSectionName'),
      items: sent.filter((item) => item.freeGift),
    },
    {
      status: ORDER_CANCELLED,
      items: deduct(products, (item) => item.quantity - getCancelledQuantity(item)),
    },
  ].filter(({ items }) => items.length > 0);
}
