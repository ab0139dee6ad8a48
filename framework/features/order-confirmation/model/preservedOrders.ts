/*
 * Keeps a snapshot of the checkout for each order id, so that its values can still be read after
 * the bag is reset. preserveAndResetOrderDataSaga writes an entry, and the selector below reads it
 * back.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@framework/core/registry';
import type { ByProductKey, ItemListAttributes } from '@framework/features/analytics/model/types';
import type { SelectedCheckoutPaymentMethod } from '@framework/features/checkout/model/types';
import type { CartAddress, EGiftTotals } from '@framework/services/api/cart.types';

/** What the confirmation and the purchase report need of a checkout whose bag has been reset. */
export interface PreservedOrderData {
  listAttributesForProducts: ByProductKey<ItemListAttributes>;
  /**
   * 0 when the store held no points at the time of the snapshot.
   */
  ilvoOstrellePoints: number;
  addressData?: CartAddress | null;
  selectedPaymentMethod?: SelectedCheckoutPaymentMethod | null;
  /** Also true when the card paid everything. */
  isPartiallyPaidByEGiftCard: boolean;
  isTotallyPaidByEGiftCard: boolean;
  promoCode: { code: string; amount: number } | null;
  giftCardData: EGiftTotals | null;
  /**
   * Text, not a boolean: 'false' is truthy, so compare it with 'true'.
   */
  firstTimeTransactionValue: 'true' | 'false';
}

export const setPreservedOrderData = createAction<{ orderId: string; data: PreservedOrderData }>(
  'SET_PRESERVED_ORDER_DATA_BY_ID',
);

export const orderConfirmation = createReducer<Partial<Record<string, PreservedOrderData>>>(
  {},
  (builder) =>
    builder.addCase(setPreservedOrderData, (state, { payload }) => {
      // Overwrites an earlier entry without asking; the saga's own check keeps the first one.
      state[payload.orderId] = payload.data;
    }),
);

/**
 * Undefined until the order's data has been preserved, which the saga uses to tell a first run
 * from a repeat.
 */
export const selectPreservedOrderDataById = (state: RootState, orderId: string) =>
  state.orderConfirmation[orderId];
