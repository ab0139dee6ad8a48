/*
 * Declares the Redux actions of the eGift feature, for cards already owned and for buying or
 * topping up. A requestActions call gives a request, a success and a failure action under one
 * name; its first type is what the request carries and its second what the success brings. The
 * plain actions carry no reply, and the personalisation ones go straight to the reducer.
 */
import { createAction } from '@reduxjs/toolkit';
import type { GiftCardPersonalisation } from '@framework/core/constants/shopping';
import { requestActions } from '@framework/core/store/actions';
import type { CartTotals, NewGiftCardLine } from '@framework/services/api/cart.types';
import type {
  EGiftCardCode,
  EGiftCodeReceipt,
  EGiftRedemption,
  EGiftTopUp,
  TopUpCart,
} from '@framework/services/api/egift.types';

import type {
  EGiftCardBalance,
  EGiftCardStyle,
  EGiftPayment,
  ForMePersonalisation,
  GiftPersonalisation,
  LinkedEGiftCard,
} from './types';

export const [eGiftFetchLinkedRequest, eGiftFetchLinkedSuccess, eGiftFetchLinkedFailure] =
  requestActions<void, LinkedEGiftCard>('EGIFT_FETCH_LINKED');
/**
 * The success may carry null, so a reader has to cope with a reply that holds no card.
 */
export const [
  eGiftSendLinkedCardOTPRequest,
  eGiftSendLinkedCardOTPSuccess,
  eGiftSendLinkedCardOTPFailure,
] = requestActions<EGiftCardCode, LinkedEGiftCard | null>('EGIFT_SEND_LINKED_CARD_OTP');
export const [eGiftUnlinkCardRequest, eGiftUnlinkCardSuccess, eGiftUnlinkCardFailure] =
  requestActions('EGIFT_UNLINK_CARD');
export const [
  eGiftUpdateSpendingAmountRequest,
  eGiftUpdateSpendingAmountSuccess,
  eGiftUpdateSpendingAmountFailure,
] = requestActions<EGiftPayment, { isCardLinked: boolean }>('EGIFT_UPDATE_SPENDING_AMOUNT');
export const [
  eGiftRemoveRedemptionRequest,
  eGiftRemoveRedemptionSuccess,
  eGiftRemoveRedemptionFailure,
] = requestActions('EGIFT_REMOVE_REDEMPTION');
/**
 * Payload and reply have the same types as for EGIFT_UPDATE_SPENDING_AMOUNT, but the separate name
 * means that a listener to one is not triggered by the other.
 */
export const [
  eGiftUpdateRedeemedAmountRequest,
  eGiftUpdateRedeemedAmountSuccess,
  eGiftUpdateRedeemedAmountFailure,
] = requestActions<EGiftPayment, { isCardLinked: boolean }>('EGIFT_UPDATE_REDEEMED_AMOUNT');
/**
 * Code, card number, amount and email travel together, so the card is checked and charged in one
 * request. The reply is a redemption, not a card; useEGiftBalanceOtpLogic rebuilds the card from
 * it.
 */
export const [
  eGiftUpdateSpendingAmountGuestRequest,
  eGiftUpdateSpendingAmountGuestSuccess,
  eGiftUpdateSpendingAmountGuestFailure,
] = requestActions<EGiftCardCode & { amount: number | string; email: string }, EGiftRedemption>(
  'EGIFT_UPDATE_SPENDING_AMOUNT_GUEST',
);
/**
 * Serves both the first code and a repeated one, as neither needs more than the card number.
 */
export const [eGiftGetBalanceOTPRequest, eGiftGetBalanceOTPSuccess, eGiftGetBalanceOTPFailure] =
  requestActions<{ cardNumber: string }, EGiftCodeReceipt>('EGIFT_GET_BALANCE_OTP');
export const [eGiftGetBalanceRequest, eGiftGetBalanceSuccess, eGiftGetBalanceFailure] =
  requestActions<EGiftCardCode, EGiftCardBalance>('EGIFT_GET_BALANCE');
export const [eGiftLinkToAccountRequest, eGiftLinkToAccountSuccess, eGiftLinkToAccountFailure] =
  requestActions<{ cardNumber: string }>('EGIFT_LINK_TO_ACCOUNT');
export const eGiftClearLinkedCard = createAction('EGIFT_CLEAR_LINKED_CARD');

// Buying and topping up

export const [eGiftDetailsRequest, eGiftDetailsSuccess, eGiftDetailsFailure] = requestActions<
  void,
  EGiftCardStyle[]
>('EGIFT_DETAILS');
/**
 * The line in requestData has the type that prepareGitCardRequestData returns.
 */
export const [
  addGiftCardToShoppingCartRequest,
  addGiftCardToShoppingCartSuccess,
  addGiftCardToShoppingCartFailure,
] = requestActions<{ requestData: NewGiftCardLine }, CartTotals>('ADD_GIFT_CART_TO_SHOPPING_CART');
export const [
  getGiftCardTopUpDataRequest,
  getGiftCardTopUpDataSuccess,
  getGiftCardTopUpDataFailure,
] = requestActions<void, EGiftCardStyle>('GET_GIFT_CARD_TOP_UP_DATA');
export const [addGiftCardTopUpRequest, addGiftCardTopUpSuccess, addGiftCardTopUpFailure] =
  requestActions<Omit<EGiftTopUp, 'email'>, TopUpCart>('ADD_GIFT_CARD_TOP_UP');

export const setGiftCardPersonalisationOption = createAction<GiftCardPersonalisation | null>(
  'SET_GIFT_CARD_PERSONALISATION_OPTION',
);
/**
 * The payload replaces the whole saved gift form, so it must hold all the fields and not just the
 * changed ones.
 */
export const setGiftCardPersonalisationOther = createAction<GiftPersonalisation>(
  'SET_GIFT_CARD_PERSONALISATION_OTHER',
);
/**
 * Despite its name it carries the whole form, name as well as email.
 */
export const setGiftCardPersonalisationForMeEmail = createAction<ForMePersonalisation>(
  'SET_GIFT_CARD_PERSONALISATION_FOR_ME_EMAIL',
);
export const clearGiftCardPDPPersonalisation = createAction('CLEAR_GIFT_CARD_PDP_PERSONALISATION');
