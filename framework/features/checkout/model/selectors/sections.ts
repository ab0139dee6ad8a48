/*
 * Derives from the store which checkout sections are on screen. The selectors are chained: contact
 * feeds payment, payment feeds the private "payment chosen" check, and billing, items and summary
 * build on that, so closing an early section closes those after it. An eGift-only cart takes its
 * own path: no delivery section, contact open at once, billing address needed.
 */
import type { RootState } from '@framework/core/registry';
import { selectIsOnlyEGiftCardInProductCart } from '@framework/features/egift/model/selectors';
import { selectIsContactInformationFulfilled } from './contact';
import {
  selectBillingAddress,
  selectDeliveryAddress,
  selectIsBillingAddressFulfilled,
  selectShippingMethod,
} from './delivery';
import { selectIsPaymentMethodCreditCard, selectIsPaymentMethodFulfilled } from './paymentMethods';

// The checkout page opens each section once the one before it is complete.

export const selectIsDeliveryMethodsSectionVisible = (state: RootState) =>
  !selectIsOnlyEGiftCardInProductCart(state);

/**
 * With other carts both values must be set; an address without a shipping method keeps this
 * closed.
 */
export const selectIsContactInformationSectionVisible = (state: RootState) =>
  selectIsOnlyEGiftCardInProductCart(state) ||
  !!(selectDeliveryAddress(state) && selectShippingMethod(state));

export const selectIsPaymentMethodSectionVisible = (state: RootState) =>
  selectIsContactInformationSectionVisible(state) && selectIsContactInformationFulfilled(state);

export const selectIsLoyaltyProgramSectionVisible = (state: RootState) =>
  selectIsPaymentMethodSectionVisible(state);

const selectIsPaymentChosen = (state: RootState) =>
  selectIsPaymentMethodSectionVisible(state) && selectIsPaymentMethodFulfilled(state);

/**
 * An eGift-only cart needs a billing address whatever the payment method; other carts need one for
 * a credit card.
 */
export const selectIsBillingAddressSectionNeeded = (state: RootState) =>
  selectIsPaymentMethodCreditCard(state) || selectIsOnlyEGiftCardInProductCart(state);

export const selectIsBillingAddressSectionVisible = (state: RootState) =>
  selectIsPaymentChosen(state) && selectIsBillingAddressSectionNeeded(state);

/**
 * Differs from the order summary in the billing test alone: here an address that has
 * custom_attributes is enough, even an empty list.
 */
export const selectIsProductItemsSectionVisible = (state: RootState) =>
  selectIsPaymentChosen(state) &&
  (!selectIsBillingAddressSectionNeeded(state) || !!selectBillingAddress(state)?.custom_attributes);

export const selectIsOrderSummarySectionVisible = (state: RootState) =>
  selectIsPaymentChosen(state) &&
  (!selectIsBillingAddressSectionNeeded(state) || selectIsBillingAddressFulfilled(state));
