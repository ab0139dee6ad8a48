/*
 * Gathers the country, currency, cart and totals into the one object that an Apple Pay request is
 * built from. The amounts come from the transformed totals, so they agree with those shown
 * elsewhere in the checkout.
 */
import { createSelector } from '@framework/core/store/createSelector';
import {
  selectCountryTwoLetterAbbreviation,
  selectUserCheckoutCartId,
  selectUserCurrencyEn,
} from '@framework/core/user/selectors';
import { selectShippingMethod } from './delivery';
import { selectAggregatedGiftCardInformation } from './eGift';
import { selectSecureCheckoutTransformedTotals } from './totals';

/**
 * The total falls through on null or undefined, not on 0: a gift card balance of 0 is kept. The
 * delivery time is the first digit range in the method title, so "Arrives in 2-4 days" gives
 * "2-4", and a title without one gives an empty string.
 */
export const selectApplePaymentData = createSelector(
  [
    selectCountryTwoLetterAbbreviation,
    selectUserCurrencyEn,
    selectUserCheckoutCartId,
    selectSecureCheckoutTransformedTotals,
    selectAggregatedGiftCardInformation,
    selectShippingMethod,
  ],
  (countryCode, currencyCode, cartId, totals, giftCard, method) => ({
    methodData: { countryCode, currencyCode },
    detailsData: {
      cartIdentifier: String(cartId ?? ''),
      currency: totals.currency,
      displayItems: {
        subTotal: totals.subTotal,
        discount: totals.discount,
        deliveryFee: totals.delivery,
      },
      shippingOptions: {
        amount: totals.delivery,
        deliveryTime: method?.method_title?.match(/(?<!\d)\d+-\d+/)?.[0] ?? '',
      },
      total: giftCard?.hps_payable_balance ?? totals.payable ?? totals.total,
    },
  }),
);
