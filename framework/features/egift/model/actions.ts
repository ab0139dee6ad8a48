import { createAction } from '@reduxjs/toolkit';
import { metaAction, requestActions } from '@framework/core/store/actions';
import type { CartTotals } from '@framework/services/api/cart.types';
import type { LinkedEGiftCard } from './types';

export const [eGiftFetchLinkedRequest, eGiftFetchLinkedSuccess, eGiftFetchLinkedFailure] =
  requestActions<void, LinkedEGiftCard>('EGIFT_FETCH_LINKED');
export const [
  eGiftSendLinkedCardOTPRequest,
  eGiftSendLinkedCardOTPSuccess,
  eGiftSendLinkedCardOTPFailure,
] = requestActions<{ cardNumber: string; otp: string }, LinkedEGiftCard | null>(
  'EGIFT_SEND_LINKED_CARD_OTP',
);
export const [eGiftUnlinkCardRequest, eGiftUnlinkCardSuccess, eGiftUnlinkCardFailure] =
  requestActions('EGIFT_UNLINK_CARD');
export const [
  eGiftUpdateSpendingAmountRequest,
  eGiftUpdateSpendingAmountSuccess,
  eGiftUpdateSpendingAmountFailure,
] = requestActions<
  { cardNumber: string; amount: number | string; shouldLinkCard: boolean },
  { isCardLinked: boolean }
>('EGIFT_UPDATE_SPENDING_AMOUNT');
export const [
  eGiftRemoveRedemptionRequest,
  eGiftRemoveRedemptionSuccess,
  eGiftRemoveRedemptionFailure,
] = requestActions('EGIFT_REMOVE_REDEMPTION');
export const eGiftClearLinkedCard = createAction('EGIFT_CLEAR_LINKED_CARD');

export const addGiftCardToShoppingCartSuccess = metaAction<CartTotals>(
  'ADD_GIFT_CART_TO_SHOPPING_CART_SUCCESS',
);
