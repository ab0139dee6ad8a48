/*
 * Holds the store's slice for orders: the list, the opened orders, the returns configuration and
 * selection, the last invoice and the latest order. Success actions replace whole parts of it,
 * except that a cancelled return changes one field of an order already loaded. Two cases answer
 * actions of other features: a fetched order confirmation sets the latest order, and the sign-in
 * of a guest clears it.
 */
import { createReducer } from '@reduxjs/toolkit';

import { guestSignedIn } from '@framework/core/sagas/session';
import { fetchOrderSuccess } from '@framework/features/checkout/model/actions';
import type {
  LatestOrder,
  OrderId,
  OrderList,
  OrderRecord,
  ReturnsConfig,
} from '@framework/services/api/orders.types';

import * as actions from './actions';
import type { ReturnItem } from './orderItems';

export interface OrdersState {
  orders: OrderList;
  /** The opened orders by their ids, since several can be open at once. */
  orderData: Partial<Record<OrderId, OrderRecord>>;
  returns: { config: ReturnsConfig; selectedReturnItems: ReturnItem[] };
  /** The path of the invoice opened last. */
  invoice: string | null;
  latestOrder: LatestOrder | null;
}

const initialState: OrdersState = {
  orders: { orders: [], page: 0, items_per_page: 0, total_results: 0 },
  orderData: {},
  returns: {
    config: { return_period: 0, resolutions: [], return_reasons: [] },
    selectedReturnItems: [],
  },
  invoice: null,
  latestOrder: null,
};

export const orders = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.fetchOrdersSuccess, (state, { payload }) => {
      state.orders = payload;
    })
    .addCase(actions.fetchOrderByIdSuccess, (state, { payload, meta }) => {
      // Selectors look an order up by the key used here. The entityId from the action's meta wins;
      // the payload's own id serves when the action carries none.
      state.orderData[meta?.entityId ?? payload.id] = payload;
    })
    .addCase(actions.cancelOrderReturnRequestSuccess, ({ orderData }, { payload }) => {
      const order = orderData[payload.orderId];
      // Immer turns this assignment on the draft into a new state. An order that was never opened
      // has no entry here, and then nothing changes.
      if (order) order.order_return = payload.returns;
    })
    .addCase(actions.fetchReturnsConfigSuccess, (state, { payload }) => {
      state.returns.config = payload;
    })
    .addCase(actions.setSelectedReturnItems, (state, { payload }) => {
      state.returns.selectedReturnItems = payload;
    })
    .addCase(actions.downloadAndOpenOrderInvoiceSuccess, (state, { payload }) => {
      state.invoice = payload;
    })
    .addCase(actions.resetDownloadAndOpenOrderInvoice, (state) => {
      state.invoice = null;
    })
    .addCase(actions.fetchUserLatestOrderSuccess, (state, { payload }) => {
      state.latestOrder = payload;
    })
    .addCase(fetchOrderSuccess, (state, { payload }) => {
      state.latestOrder = { latest_order: payload.confirmation };
    })
    // A guest's latest order may be someone else's. The customer's own is read from the gateway.
    .addCase(guestSignedIn, (state) => {
      state.latestOrder = null;
    }),
);
