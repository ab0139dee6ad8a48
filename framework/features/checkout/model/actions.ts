/*
 * Declares the Redux actions through which the checkout's hooks, requests and state talk to each
 * other. Work that can fail comes as a trio from requestActions, in the order request, success,
 * failure; the first type argument is what the request carries, the second what success brings
 * back. Hooks dispatch the request, or send it through useOwnRequest, and follow its loading and
 * errors by the same creator. The plain createAction ones carry a value, or nothing, and have no
 * outcome to wait for.
 */
import { createAction } from '@reduxjs/toolkit';

import type { CommunicationConsentType } from '@framework/core/constants/account';
import type { DeliveryMethodsCodes } from '@framework/core/constants/delivery';
import type { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { requestActions } from '@framework/core/store/actions';
import type { DeliveryAddressChoice } from '@framework/features/addresses/model/types';
import type {
  CheckoutEGiftCardInfo,
  EGiftCardDetails,
} from '@framework/features/egift/model/types';
import type {
  NewCardSelection,
  PaymentMethodRequestData,
} from '@framework/features/payments/model/types';
import type {
  CartAddress,
  CartData,
  CartToken,
  EGiftTotals,
  ShippingMethod,
} from '@framework/services/api/cart.types';
import type { BillingInformation } from '@framework/services/api/checkout.types';
import type { OrderRecord, ReturnsConfig } from '@framework/services/api/orders.types';
import type {
  PaymentMethodConfig,
  PaymentMethodRecord,
  PostpaySettings,
  SavePaymentMethodPayload,
  TamaraSettings,
} from '@framework/services/api/payments.types';
import type { PlendorQuote } from '@framework/services/api/plendor.types';

import type {
  CollectionStore,
  ContactFormValues,
  HomeDeliveryChoice,
  OrderRecommendations,
  Placement,
} from './types';

// Opening the checkout

export const [
  fetchAggregatedInformationRequest,
  fetchAggregatedInformationSuccess,
  fetchAggregatedInformationFailure,
] = requestActions<{ guestEmail?: string }>('FETCH_AGGREGATED_INFORMATION');
/**
 * Null is a legal payload, so whoever handles this must cope with having no cart.
 */
export const setAggregatedInformation = createAction<CartData | null>('SET_AGGREGATED_INFORMATION');
export const setWalletIsUsable = createAction<boolean>('SET_WALLET_IS_USABLE');
export const setDeliveryMethods = createAction<DeliveryMethodsCodes[]>('SET_DELIVERY_METHODS');

// Delivery

export const [
  fetchShippingMethodsRequest,
  fetchShippingMethodsSuccess,
  fetchShippingMethodsFailure,
] = requestActions<CartAddress, ShippingMethod[]>('FETCH_SHIPPING_METHODS');
/**
 * No result type is given, so the success should not be relied on for a cart;
 * setShippingInformation is the action typed to carry one.
 */
export const [
  saveShippingInformationRequest,
  saveShippingInformationSuccess,
  saveShippingInformationFailure,
] = requestActions<HomeDeliveryChoice>('SAVE_SHIPPING_INFORMATION');
export const setShippingInformation = createAction<CartData>('SET_SHIPPING_INFORMATION');
/**
 * Kept whole in a constant because only two of its creators are exported as they are; the third is
 * needed for its type alone.
 */
const deliveryAddressActions = requestActions<DeliveryAddressChoice, DeliveryAddressChoice>(
  'SAVE_DELIVERY_ADDRESS',
);
/**
 * The failure is built anew from the third creator's type string. Listeners for that type still
 * match it, but its payload is the address choice, which the fallback to the shipping method page
 * depends on.
 */
export const [saveDeliveryAddressRequest, saveDeliveryAddressSuccess] = deliveryAddressActions;
/** Carries the request's payload: the shopper goes on to choose a method for that address. */
export const saveDeliveryAddressFailure = createAction<DeliveryAddressChoice>(
  deliveryAddressActions[2].type,
);
/**
 * The store's name travels beside the cart, so a handler need not look for it elsewhere.
 */
interface SavedStore {
  checkoutData: CartData;
  storeName: string;
}
export const [
  saveClickAndCollectStoreRequest,
  saveClickAndCollectStoreSuccess,
  saveClickAndCollectStoreFailure,
] = requestActions<CollectionStore, SavedStore>('SAVE_CLICK_AND_COLLECT_STORE');
/**
 * Takes the same shape as the success above, so that payload can be passed on unchanged.
 */
export const setClickAndCollectStore = createAction<SavedStore>('SET_CLICK_AND_COLLECT_STORE');
/**
 * The payload may be undefined, which lets the same action leave the checkout without a store
 * name.
 */
export const setAggregatedShippingMethodStoreName = createAction<string | undefined>(
  'SET_AGGREGATED_SHIPPING_METHOD_STORE_NAME',
);

// Contact and billing

export const [
  saveContactInformationRequest,
  saveContactInformationSuccess,
  saveContactInformationFailure,
] = requestActions<ContactFormValues, CartData | null>('SAVE_CONTACT_INFORMATION');
/**
 * Needs a real cart, whereas the success of the save may bring null; check for null before passing
 * that result on.
 */
export const setContactInformation = createAction<CartData>('SET_CONTACT_INFORMATION');
/**
 * The billing form sends addressData and contactInformation together, and the success brings the
 * whole cart rather than the address alone.
 */
export const [
  fetchSetBillingAddressRequest,
  fetchSetBillingAddressSuccess,
  fetchSetBillingAddressFailure,
] = requestActions<BillingInformation, CartData>('FETCH_SET_BILLING_ADDRESS');
/**
 * The request has no payload, so its handler has to find out for itself which guest is meant.
 */
export const [
  fetchCheckoutGuestConsentsRequest,
  fetchCheckoutGuestConsentsSuccess,
  fetchCheckoutGuestConsentsFailure,
] = requestActions<void, CommunicationConsentType[]>('FETCH_CHECKOUT_GUEST_CONSENTS');
export const resetCheckoutGuestConsents = createAction('RESET_CHECKOUT_GUEST_CONSENTS');
export const [getCheckoutOtpRequest, getCheckoutOtpSuccess, getCheckoutOtpFailure] =
  requestActions('GET_CHECKOUT_OTP');
/**
 * The optional data mirrors the two ways to the code screen: verifyCheckoutPhoneNumber brings
 * none, verifyAndSavePaymentMethod brings the method to save.
 */
export const [verifyCheckoutOtpRequest, verifyCheckoutOtpSuccess, verifyCheckoutOtpFailure] =
  requestActions<{ otpCode: string; paymentMethodDataToSave?: PaymentMethodRequestData }>(
    'VERIFY_CHECKOUT_OTP',
  );

// The payment method

export const [
  fetchSelectedPaymentMethodRequest,
  fetchSelectedPaymentMethodSuccess,
  fetchSelectedPaymentMethodFailure,
] = requestActions<void, string>('FETCH_SELECTED_PAYMENT_METHOD');
/**
 * Success brings the method's record and the cart in one action, so that both can be updated
 * together and do not disagree in between.
 */
export const [
  savePaymentMethodInformationRequest,
  savePaymentMethodInformationSuccess,
  savePaymentMethodInformationFailure,
] = requestActions<
  PaymentMethodRequestData,
  { paymentData: { payment_method: PaymentMethodRecord }; cartData: CartData }
>('SAVE_PAYMENT_METHOD_INFORMATION');
/**
 * Has the shape of paymentData in the success above, not of the whole payload.
 */
export const setPaymentMethodInformation = createAction<{ payment_method: PaymentMethodRecord }>(
  'SET_PAYMENT_METHOD_INFORMATION',
);
/**
 * The same card selection goes in and comes out, so a listener to the success can go on with the
 * card without having kept it.
 */
export const [
  validateCardTokenizationRequest,
  validateCardTokenizationSuccess,
  validateCardTokenizationFailure,
] = requestActions<NewCardSelection, NewCardSelection>('VALIDATE_CARD_TOKENIZATION');
/**
 * The result is a partial record keyed by strings: a lookup may give undefined and must be checked
 * before use.
 */
export const [
  fetchPaymentMethodConfigRequest,
  fetchPaymentMethodConfigSuccess,
  fetchPaymentMethodConfigFailure,
] = requestActions<string, Partial<Record<string, PaymentMethodConfig>>>(
  'FETCH_PAYMENT_METHOD_CONFIG',
);
/**
 * The amount may be left out, so a handler cannot count on it; the merchant's id is required.
 */
export const [
  fetchPostpaySettingsRequest,
  fetchPostpaySettingsSuccess,
  fetchPostpaySettingsFailure,
] = requestActions<{ merchantId: string; amount?: number }, PostpaySettings>(
  'FETCH_POSTPAY_SETTINGS',
);
export const [fetchTamaraSettingsRequest, fetchTamaraSettingsSuccess, fetchTamaraSettingsFailure] =
  requestActions<{ merchantId: string }, TamaraSettings>('FETCH_TAMARA_SETTINGS');

// The eGift card's share

export const [fetchEGiftCardInfoRequest, fetchEGiftCardInfoSuccess, fetchEGiftCardInfoFailure] =
  requestActions<string, EGiftCardDetails>('FETCH_EGIFT_CARD_INFO');
/**
 * A type of its own, apart from FETCH_EGIFT_CARD_INFO, keeps the loading and errors of the two
 * lookups from being mixed up.
 */
export const [
  fetchCheckoutEGiftCardInfoRequest,
  fetchCheckoutEGiftCardInfoSuccess,
  fetchCheckoutEGiftCardInfoFailure,
] = requestActions<string, CheckoutEGiftCardInfo>('FETCH_CHECKOUT_EGIFT_CARD_INFO');
export const removeCheckoutEGiftCardInfo = createAction('REMOVE_CHECKOUT_EGIFT_CARD_INFO');
/**
 * The request says whether the card should be unlinked, the success whether it was. The types let
 * the two differ, so state should follow the answer.
 */
export const [removeEGiftCardRequest, removeEGiftCardSuccess, removeEGiftCardFailure] =
  requestActions<{ shouldUnlinkCard: boolean }, { isCardUnlinked: boolean }>('REMOVE_EGIFT_CARD');
/**
 * Only the totals are certain to be there. The card number may be a string or a number, and '42'
 * === 42 is false, so convert before comparing.
 */
export const updateGiftCartTotals = createAction<{
  totals: EGiftTotals;
  hps_redemption_card_number?: string | number;
  loyalty_type?: LoyaltyPrograms;
}>('UPDATE_GIFT_CART_TOTALS');

// Loyalty

export const [fetchLoyaltyInfoRequest, fetchLoyaltyInfoSuccess, fetchLoyaltyInfoFailure] =
  requestActions<void, { pdrLoyaltyInfo: PlendorQuote }>('FETCH_LOYALTY_INFO');
/**
 * The status is unknown to the type checker and has to be narrowed before anything is read from
 * it.
 */
export const [setLoyaltyProgramRequest, setLoyaltyProgramSuccess, setLoyaltyProgramFailure] =
  requestActions<{ programCode: LoyaltyPrograms }, { status: unknown }>('SET_LOYALTY_PROGRAM');
/**
 * Null stands for having no such program, so it must not be treated as a program code.
 */
export const setCurrentLoggedInLoyaltyProgram = createAction<LoyaltyPrograms | null>(
  'SET_CURRENT_LOGGED_IN_LOYALTY_PROGRAM',
);
export const resetCheckoutLoyaltyProgramData = createAction('RESET_CHECKOUT_LOYALTY_PROGRAM_DATA');

// The order

export const [placeOrderRequest, placeOrderSuccess, placeOrderFailure] = requestActions<
  void,
  Placement
>('PLACE_ORDER');
/**
 * Success carries two answers, the order's placement and the saved token. The placement has the
 * same type as the result of PLACE_ORDER, so both can be handled alike.
 */
export const [fetchSetAppleTokenRequest, fetchSetAppleTokenSuccess, fetchSetAppleTokenFailure] =
  requestActions<
    void,
    { orderCompleteResponse: Placement; applePayTokenResponse: SavePaymentMethodPayload }
  >('FETCH_SET_APPLE_TOKEN');
/** Carries the id of the cart for which a payment goes out. */
export const paymentSent = createAction<number | undefined>('PAYMENT_SENT');
/**
 * Finds out how a payment ended whose page at the provider was left early. It fails if an order may have
 * been placed.
 */
export const [leavePaymentPageRequest, leavePaymentPageSuccess, leavePaymentPageFailure] =
  requestActions<CartToken>('LEAVE_PAYMENT_PAGE');
/**
 * The confirmation is part of each success, but recommendations may be null, and the order must be
 * usable without them. The cart token and the reset flag are optional too.
 */
export const [fetchOrderRequest, fetchOrderSuccess, fetchOrderFailure] = requestActions<
  { orderId: string; cartToken?: CartToken; resetOrderData?: boolean },
  { confirmation: OrderRecord; recommendations: OrderRecommendations | null }
>('FETCH_ORDER');
/**
 * Brings recommendations by themselves, without a confirmation, and unlike the field in the
 * success above they cannot be null here.
 */
export const addOrderRecommendations = createAction<OrderRecommendations>(
  'ADD_ORDER_RECOMMENDATIONS',
);
export const preserveAndResetOrderData = createAction<{ orderId: string; cartToken?: CartToken }>(
  'PRESERVE_AND_RESET_ORDER_DATA',
);
/**
 * The flag is required, so the caller must know the kind of cart before asking for the reset.
 */
export const [
  resetUserShoppingCartDataRequest,
  resetUserShoppingCartDataSuccess,
  resetUserShoppingCartDataFailure,
] = requestActions<{ isVirtualCart: boolean }>('RESET_USER_SHOPPING_CART_DATA');
export const [
  fetchOrderReturnConfigRequest,
  fetchOrderReturnConfigSuccess,
  fetchOrderReturnConfigFailure,
] = requestActions<void, ReturnsConfig>('FETCH_ORDER_RETURN_CONFIG');

// Kept by the bag

export const saveOutOfStockProducts = createAction<string[]>('SAVE_OUT_OF_STOCK_PRODUCTS');
/**
 * Takes a single string, where saving takes a list; removing them all needs no payload.
 */
export const removeOutOfStockProduct = createAction<string>('REMOVE_OUT_OF_STOCK_PRODUCT');
export const removeAllOutOfStockProducts = createAction('REMOVE_ALL_OUT_OF_STOCK_PRODUCTS');
