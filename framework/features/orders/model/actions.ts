/*
 * Defines the actions through which screens, sagas and reducers deal with orders, invoices and
 * returns. Most come in threes for request, success and failure, typed first by what the request
 * takes and then by what success delivers. Where a request concerns one order, a function derives
 * the key from its payload, so that loading can be tracked per order. The rest are single actions
 * without an outcome of their own.
 */
import { createAction } from '@reduxjs/toolkit';

import { metaAction, requestActions } from '@framework/core/store/actions';
import type {
  LatestOrder,
  OrderId,
  OrderList,
  OrderRecord,
  ReturnRecord,
  ReturnRequest,
  ReturnsConfig,
} from '@framework/services/api/orders.types';

import type { ReturnItem } from './orderItems';

/**
 * Takes no payload and no key. The list screen and the search for an order's id both listen for
 * its success, so either one's request informs the other.
 */
export const [fetchOrdersRequest, fetchOrdersSuccess, fetchOrdersFailure] = requestActions<
  void,
  OrderList
>('FETCH_ORDERS');

/**
 * The id is payload and key at once, which keeps two orders open on the stack apart.
 */
export const [fetchOrderByIdRequest, fetchOrderByIdSuccess, fetchOrderByIdFailure] = requestActions<
  OrderId,
  OrderRecord
>('FETCH_ORDER_BY_ID', (id) => id);

/** Reads an open order once more. If that fails, the screen keeps showing the order as it was. */
export const refreshOrder = metaAction<OrderId>('REFRESH_ORDER');

export const [
  fetchUserLatestOrderRequest,
  fetchUserLatestOrderSuccess,
  fetchUserLatestOrderFailure,
] = requestActions<void, LatestOrder>('FETCH_USER_LATEST_ORDER');

/** Takes the order's number and gives the file's path. */
export const [
  downloadAndOpenOrderInvoiceRequest,
  downloadAndOpenOrderInvoiceSuccess,
  downloadAndOpenOrderInvoiceFailure,
] = requestActions<string, string>('DOWNLOAD_AND_OPEN_ORDER_INVOICE', (orderNumber) => orderNumber);

/**
 * Dispatched when the screen that offers the invoice unmounts.
 */
export const resetDownloadAndOpenOrderInvoice = createAction(
  'RESET_DOWNLOAD_AND_OPEN_ORDER_INVOICE',
);

/** Its outcome arrives as the bag's free-delivery actions. */
export const fetchDeliveryConfigIfNeededRequest = metaAction(
  'FETCH_DELIVERY_CONFIG_IF_NEEDED_REQUEST',
);

export const [fetchReturnsConfigRequest, fetchReturnsConfigSuccess, fetchReturnsConfigFailure] =
  requestActions<void, ReturnsConfig>('FETCH_RETURNS_CONFIG');

/**
 * Replaces nothing by itself: it carries the complete array of chosen items and has no request
 * behind it.
 */
export const setSelectedReturnItems = createAction<ReturnItem[]>('SET_SELECTED_RETURN_ITEMS');

/**
 * The key is made a string, so an order_id of 42 is tracked as '42'. Success has no typed payload.
 */
export const [
  sendOrderReturnRequest,
  sendOrderReturnRequestSuccess,
  sendOrderReturnRequestFailure,
] = requestActions<ReturnRequest>('SEND_ORDER_RETURN_REQUEST', ({ order_id }) => String(order_id));

/**
 * Keyed by the order and not by a single return. Success names the order along with its return
 * records, so both can be matched without the request.
 */
export const [
  cancelOrderReturnRequest,
  cancelOrderReturnRequestSuccess,
  cancelOrderReturnRequestFailure,
] = requestActions<string, { orderId: string; returns: ReturnRecord[] }>(
  'CANCEL_ORDER_RETURN_REQUEST',
  (orderId) => orderId,
);
