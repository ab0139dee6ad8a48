/*
 * Prepares orders for lists of active, completed and returned ones. prepareOrders sorts out the
 * raw records with getOrderType, then prepareOrderListItem replaces several raw fields with
 * display values while placedAt keeps the raw date. sortNewestFirst relies on that field, so it
 * takes prepared items and not raw orders.
 */
import { ORDER_RETURN_STATUSES } from '@framework/core/constants/shopping';
import { prepareEach } from '@framework/services/prepareEach';
import type { OrderRecord, ReturnRecord } from '@framework/services/api/orders.types';

import { getStorePhoneNumber } from './addressTexts';
import { prepareOrderDate } from './dates';
import { getOrderShipping } from './delivery';
import { prepareOrderTitle, type TitleContext } from './listTitle';
import { prepareOrderSummary } from './orderItems';
import { prepareOrderProductReviewsData, type ReviewState } from './reviewable';
import {
  getIsOrderCompleted,
  isOrderCalledOff,
  isOrderSentBack,
  ORDER_READY_FOR_COLLECTION,
} from './statuses';

export type OrderType = 'active' | 'completed' | 'returns';
export type OrderListItem = ReturnType<typeof prepareOrderListItem>;
type ListContext = TitleContext & ReviewState;

/**
 * Without a record this is false, so an order with no returns doesn't count as having cancelled
 * one.
 */
export const isCancelledReturn = (record?: ReturnRecord) =>
  record?.return_status_key === ORDER_RETURN_STATUSES.customerCancelledReturn;

/**
 * A called-off order is listed under completed even though it never passed as completed. Otherwise
 * only the first return is examined: if the customer cancelled it, the order stays under
 * completed, even when its status says it was sent back.
 */
function getOrderType({ status, order_return: returns }: OrderRecord): OrderType {
  if (!getIsOrderCompleted(status)) return isOrderCalledOff(status) ? 'completed' : 'active';
  const hasReturn = isOrderSentBack(status) || !!returns?.length;
  return hasReturn && !isCancelledReturn(returns?.[0]) ? 'returns' : 'completed';
}

/**
 * The raw order is spread first, so the fields after it replace order_return, items and
 * created_at; order_return turns from a list into a single record.
 */
function prepareOrderListItem(order: OrderRecord, context: ListContext) {
  const { countryCode, locale } = context;
  const latestReturn = order.order_return?.[0];
  const store = getOrderShipping(order)?.extension_attributes;
  return {
    ...order,
    order_return: isCancelledReturn(latestReturn) ? undefined : latestReturn,
    title: prepareOrderTitle(order, context),
    items: prepareOrderSummary(order.items ?? []),
    created_at: prepareOrderDate({
      date: order.created_at,
      countryCode,
      locale,
      withDateTime: true,
    }),
    /** In the back end's format, which can be sorted by. The localised text can't. */
    placedAt: order.created_at ?? '',
    store_phone_number:
      order.status === ORDER_READY_FOR_COLLECTION ? getStorePhoneNumber(store) : null,
    productReviewsData: prepareOrderProductReviewsData(order, context),
  };
}

export const prepareOrders = (orders: OrderRecord[], orderType: OrderType, context: ListContext) =>
  prepareEach(
    orders.filter((order) => getOrderType(order) === orderType),
    (order) => prepareOrderListItem(order, context),
  );

/**
 * Sorting works in place, so a copy keeps the caller's array unchanged. Orders without a date have
 * '' and end up last.
 */
export const sortNewestFirst = (orders: OrderListItem[]) =>
  [...orders].sort((a, b) => b.placedAt.localeCompare(a.placedAt));
