/*
 * Holds the checkout's state and changes it in answer to checkout, eGift and ilvo actions. The
 * cart sits in aggregatedInformation, which stays null until setAggregatedInformation fills it,
 * and handlers that merge into it do nothing before then. Most of those merges go through
 * cartUpdates, which writes to the Immer draft. Three functions register the cases for single
 * actions, and the matchers for groups of actions follow.
 */
import { createReducer, isAnyOf, type ActionReducerMapBuilder } from '@reduxjs/toolkit';

import type { CommunicationConsentType } from '@framework/core/constants/account';
import type { DeliveryMethodsCodes } from '@framework/core/constants/delivery';
import type { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import * as eGift from '@framework/features/egift/model/actions';
import type { CheckoutEGiftCardInfo, LinkedEGiftCard } from '@framework/features/egift/model/types';
import * as ilvo from '@framework/features/ilvo/model/actions';
import type { ShippingMethod } from '@framework/services/api/cart.types';
import type { AggregatedCheckoutInformation } from '@framework/services/api/checkout.types';
import type { OrderRecord } from '@framework/services/api/orders.types';
import type {
  PaymentMethodConfig,
  PostpaySettings,
  TamaraSettings,
} from '@framework/services/api/payments.types';
import type { PlendorQuote } from '@framework/services/api/plendor.types';
import * as actions from './actions';
import * as updates from './cartUpdates';
import type { OrderRecommendations } from './types';

/**
 * The balance after conversion: the amounts are finite numbers and a missing expiry date is an
 * empty string.
 */
interface IlvoBalance {
  ilvo_points: number;
  ilvo_points_to_expire: number;
  ilvo_points_expiry_date: string;
  ilvo_on_hold_points: number;
}

/**
 * Cart data and data about the shopper, the device and the payment methods live side by side. A
 * new cart therefore does not by itself clear the rest; that takes the reset actions or a later
 * answer.
 */
export interface SecureCheckoutState {
  aggregatedInformation: AggregatedCheckoutInformation | null;
  deliveryMethods: DeliveryMethodsCodes[];
  /** The methods of the last estimate. */
  shippingMethodsList: ShippingMethod[];
  guestCommunicationConsents: CommunicationConsentType[];
  /** Her answer in this checkout, and "yes" until she has given one. */
  communicationConsent: boolean;
  /**
   * Keyed by payment method code and filled bit by bit, so a lookup can give undefined.
   */
  paymentMethodConfig: Partial<Record<string, PaymentMethodConfig>>;
  /** Whether the device and the build can show the wallet's payment sheet. */
  isWalletUsable: boolean;
  postpaySettings: PostpaySettings;
  tamaraSettings: TamaraSettings;
  linkedEGiftCard: LinkedEGiftCard | null;
  eGiftCardInfo: CheckoutEGiftCardInfo | null;
  /** The last cart that the shopper has taken an eGift card off. */
  cartIdWithoutEGift?: number;
  loyaltyProgramInfo: { pdrLoyaltyInfo: PlendorQuote } | null;
  currentLoggedInLoyaltyProgramInfo: { currentLoyaltyProgram: LoyaltyPrograms | null };
  /** In days. */
  loyaltyPointsHoldPeriod: number;
  /** Null until the member's balance is known. */
  ilvo: { points: IlvoBalance | null };
  /** The last cart for which a payment was sent. */
  paidCartId?: number;
  /**
   * Set together with the recommendations when an order is fetched; the recommendations can also
   * be replaced later on their own.
   */
  orderConfirmation: OrderRecord | null;
  recommendations: OrderRecommendations | null;
}

type Builder = ActionReducerMapBuilder<SecureCheckoutState>;

/**
 * One object can serve as both limits because Immer copies on write and leaves the original as it
 * is.
 */
const NO_LIMIT = { amount: 0, currency: '' };

const initialState: SecureCheckoutState = {
  aggregatedInformation: null,
  deliveryMethods: [],
  shippingMethodsList: [],
  guestCommunicationConsents: [],
  communicationConsent: true,
  paymentMethodConfig: {},
  isWalletUsable: false,
  postpaySettings: { min_amount: 0, max_amount: 0, payment_options: [] },
  tamaraSettings: { min_limit: NO_LIMIT, max_limit: NO_LIMIT, supported_instalments: [] },
  linkedEGiftCard: null,
  eGiftCardInfo: null,
  loyaltyProgramInfo: null,
  currentLoggedInLoyaltyProgramInfo: { currentLoyaltyProgram: null },
  loyaltyPointsHoldPeriod: 0,
  ilvo: { points: null },
  orderConfirmation: null,
  recommendations: null,
};

function addStepCases(builder: Builder) {
  builder
    .addCase(actions.setAggregatedInformation, (state, { payload }) => {
      // Replaces the whole record, unlike the step handlers below, which merge parts of an answer
      // into it.
      state.aggregatedInformation = payload;
    })
    .addCase(actions.setDeliveryMethods, (state, { payload }) => {
      state.deliveryMethods = payload;
    })
    .addCase(actions.fetchShippingMethodsSuccess, (state, { payload }) => {
      // copyHomeDelivery looks up the chosen method in this list, so the estimate has to be stored
      // before setShippingInformation arrives. Otherwise the cart keeps its former method.
      state.shippingMethodsList = payload;
    })
    .addCase(
      actions.setShippingInformation,
      ({ aggregatedInformation: held, shippingMethodsList }, { payload }) => {
        // An answer without a cart changes nothing. The estimate is passed along because the full
        // record of the chosen method is taken from it.
        if (held && payload.cart) updates.copyHomeDelivery(held, payload, shippingMethodsList);
      },
    )
    .addCase(actions.setClickAndCollectStore, ({ aggregatedInformation: held }, { payload }) => {
      const { checkoutData, storeName } = payload;
      // The store's name travels beside the cart in the payload and is written over the one in the
      // answer.
      if (held && checkoutData.cart) updates.copyCollection(held, checkoutData, storeName);
    })
    .addCase(actions.setAggregatedShippingMethodStoreName, (state, { payload }) => {
      const store = updates.firstShippingOf(state.aggregatedInformation?.cart)?.address?.store;
      // Renames a store that the cart already has. Without one nothing happens, so no half-filled
      // store record comes into being.
      if (store) store.name = payload;
    })
    .addCase(
      actions.fetchSetBillingAddressSuccess,
      ({ aggregatedInformation: held }, { payload }) => {
        if (held && payload.cart) updates.copyBilling(held.cart, payload.cart);
      },
    )
    .addCase(actions.verifyCheckoutOtpSuccess, ({ aggregatedInformation: held }) => {
      // Sets the flag at once without waiting for a new cart. A later answer that brings payment
      // conditions overwrites it.
      if (held) updates.setExtras(held.cart, { mobile_number_verified: true });
    })
    .addCase(actions.fetchCheckoutGuestConsentsSuccess, (state, { payload }) => {
      state.guestCommunicationConsents = payload;
    })
    .addCase(actions.resetCheckoutGuestConsents, (state) => {
      state.guestCommunicationConsents = [];
    })
    .addCase(actions.saveContactInformationRequest, (state, { payload }) => {
      // The ?? lets an explicit false through and keeps the earlier answer when the payload has
      // none. With || a refusal would be lost.
      state.communicationConsent = payload.communicationConsent ?? state.communicationConsent;
    })
    .addCase(actions.resetUserShoppingCartDataRequest, (state, { payload }) => {
      // The consent goes back to its default for an ordinary cart. A virtual cart leaves the
      // shopper's answer in place.
      if (!payload.isVirtualCart) state.communicationConsent = true;
    })
    .addCase(actions.fetchOrderSuccess, (state, { payload }) => {
      state.orderConfirmation = payload.confirmation;
      state.recommendations = payload.recommendations;
    })
    .addCase(actions.addOrderRecommendations, (state, { payload }) => {
      state.recommendations = payload;
    });
}

function addPaymentCases(builder: Builder) {
  builder
    .addCase(actions.paymentSent, (state, { payload }) => {
      // Recorded when a payment is sent, whatever its outcome, and not cleared by the other
      // handlers here.
      state.paidCartId = payload;
    })
    .addCase(
      actions.savePaymentMethodInformationSuccess,
      ({ aggregatedInformation: held }, { payload }) => {
        // Copies just what the choice of a method can change: the code, the redeemed card's number
        // and the totals. Delivery and items stay as held.
        if (!held) return;
        updates.setPaymentMethod(held.cart, payload.paymentData.payment_method.code);
        held.cart.hps_redemption_card_number = payload.cartData.cart.hps_redemption_card_number;
        held.totals = payload.cartData.totals;
      },
    )
    .addCase(
      actions.setPaymentMethodInformation,
      ({ aggregatedInformation: held }, { payload }) => {
        // Marks the method as selected without new totals, in contrast to the case above, which
        // has a cart answer to take them from.
        if (held) updates.setPaymentMethod(held.cart, payload.payment_method.code);
      },
    )
    .addCase(actions.fetchPaymentMethodConfigSuccess, (state, { payload }) => {
      // Merges by key: configurations of other methods survive, while one with the same code is
      // replaced whole.
      Object.assign(state.paymentMethodConfig, payload);
    })
    .addCase(actions.setWalletIsUsable, (state, { payload }) => {
      state.isWalletUsable = payload;
    })
    .addCase(actions.fetchPostpaySettingsSuccess, (state, { payload }) => {
      state.postpaySettings = payload;
    })
    .addCase(actions.fetchTamaraSettingsSuccess, (state, { payload }) => {
      state.tamaraSettings = payload;
    })
    .addCase(actions.updateGiftCartTotals, ({ aggregatedInformation: held }, { payload }) => {
      if (!held) return;
      // The payload may hold some of the totals, so they are merged and fields it lacks keep their
      // values. The card number and loyalty type are assigned outright, which clears them when the
      // payload has none.
      Object.assign(held.totals, payload.totals);
      held.cart.hps_redemption_card_number = payload.hps_redemption_card_number;
      updates.setExtras(held.cart, { loyalty_type: payload.loyalty_type });
    })
    .addCase(actions.fetchCheckoutEGiftCardInfoSuccess, (state, { payload }) => {
      state.eGiftCardInfo = payload;
    })
    .addCase(actions.removeCheckoutEGiftCardInfo, (state) => {
      state.eGiftCardInfo = null;
    });
}

function addLoyaltyCases(builder: Builder) {
  builder
    .addCase(actions.fetchLoyaltyInfoSuccess, (state, { payload }) => {
      state.loyaltyProgramInfo = payload;
    })
    .addCase(actions.setCurrentLoggedInLoyaltyProgram, (state, { payload }) => {
      state.currentLoggedInLoyaltyProgramInfo.currentLoyaltyProgram = payload;
    })
    .addCase(actions.fetchOrderReturnConfigSuccess, (state, { payload }) => {
      // A configuration without a return period means no hold, 0 days.
      state.loyaltyPointsHoldPeriod = payload.return_period ?? 0;
    })
    .addCase(ilvo.fetchIlvoCartPointsSuccess, (state, { payload }) => {
      // Renames the answer's fields and converts its amounts, so that readers of the state need no
      // checks of their own. Storing an object also ends the null that stands for an unknown
      // balance.
      state.ilvo.points = {
        ilvo_points: toFiniteNumber(payload.ostrelle_points),
        ilvo_points_to_expire: toFiniteNumber(payload.ostrelle_points_to_expire),
        ilvo_points_expiry_date: payload.ostrelle_points_expiry_date || '',
        ilvo_on_hold_points: toFiniteNumber(payload.ostrelle_on_hold_points),
      };
    })
    .addCase(actions.resetCheckoutLoyaltyProgramData, (state) => {
      // Puts back the initial objects themselves. Later writes to the draft copy them first, so
      // initialState stays intact. The loyalty quote and the hold period are not reset.
      state.currentLoggedInLoyaltyProgramInfo = initialState.currentLoggedInLoyaltyProgramInfo;
      state.ilvo = initialState.ilvo;
    });
}

/**
 * Redux Toolkit wants addCase calls before addMatcher, so the three functions must run first. For
 * one action, its case runs before the matchers that fit it.
 */
export const secureCheckout = createReducer(initialState, (builder) => {
  addStepCases(builder);
  addPaymentCases(builder);
  addLoyaltyCases(builder);
  builder
    .addMatcher(
      isAnyOf(actions.saveContactInformationSuccess, actions.setContactInformation),
      ({ aggregatedInformation: held }, { payload }) => {
        // Both actions may carry a cart, and the payload itself can be missing. Just the contact
        // fields and payment conditions are taken over.
        if (held && payload?.cart) updates.copyContact(held.cart, payload.cart);
      },
    )
    .addMatcher(
      isAnyOf(eGift.eGiftFetchLinkedSuccess, eGift.eGiftSendLinkedCardOTPSuccess),
      (state, { payload }) => {
        // Both actions bring the linked card's whole record, which replaces the held one.
        state.linkedEGiftCard = payload;
      },
    )
    .addMatcher(
      isAnyOf(actions.removeEGiftCardSuccess, eGift.eGiftRemoveRedemptionSuccess),
      (state) => {
        // Remembers the cart by its id, so the mark no longer fits once the shopper has another
        // cart. It becomes undefined if no cart is held.
        state.cartIdWithoutEGift = state.aggregatedInformation?.cart.id;
      },
    )
    .addMatcher(isAnyOf(eGift.eGiftClearLinkedCard, eGift.eGiftUnlinkCardSuccess), (state) => {
      state.linkedEGiftCard = null;
    });
});
