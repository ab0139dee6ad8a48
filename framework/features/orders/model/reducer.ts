import { createReducer } from '@reduxjs/toolkit';

import { fetchOrderSuccess } from '@framework/features/checkout/model/actions';
import type { LatestOrder } from '@framework/services/api/orders.types';
import { fetchUserLatestOrderSuccess } from './actions';

export interface OrdersState {
  /** Null until it is loaded. */
  latestOrder: LatestOrder | null;
}

export const orders = createReducer<OrdersState>({ latestOrder: null }, (builder) =>
  builder
    .addCase(fetchUserLatestOrderSuccess, (state, { payload }) => {
      state.latestOrder = payload;
    })
    .addCase(fetchOrderSuccess, (state, { payload }) => {
      state.latestOrder = { latest_order: payload.confirmation };
    }),
);
