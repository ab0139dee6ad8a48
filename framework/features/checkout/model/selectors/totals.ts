/*
 * Turns the cart totals from the server into the flat figures that the checkout shows. One
 * selector builds the CheckoutTotals object, and the grand total, the surcharge and the final
 * price read from it, so defaults for missing amounts are set in one place. Ilvo points are looked
 * up separately, as they decide whether a payable amount is reported.
 */
import { selectAppVatMessage } from '@framework/core/app/selectors';
import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectLanguage, selectUserCurrency } from '@framework/core/user/selectors';
import { withoutNoise } from '@framework/core/utils/numbers';
import { getIlvoPaymentTotal, getSegmentValue } from '../payment';
import type { CheckoutTotals } from '../types';
import {
  selectAggregatedExtras,
  selectAggregatedInformationTotals,
  selectSecureCheckoutLoyaltyType,
} from './cart';

/**
 * Both must hold: an Ilvo programme with 0 points spent does not count as a redemption.
 */
const selectHasIlvoRedemption = (state: RootState) =>
  selectSecureCheckoutLoyaltyType(state) === LoyaltyPrograms.Ilvo &&
  getIlvoPaymentTotal(selectAggregatedInformationTotals(state)) > 0;

/**
 * The callback's parameters follow the order of the input list, so the two must be changed
 * together.
 */
export const selectSecureCheckoutTransformedTotals = createSelector(
  [selectAggregatedInformationTotals, selectUserCurrency, selectHasIlvoRedemption],
  (totals, currency, hasIlvoRedemption): CheckoutTotals => {
    // May be missing from the segments, hence the number check below; a payable of 0 passes it and
    // stays 0 instead of turning into null.
    const payable = getSegmentValue(totals, 'balance_payable');
    // Before the totals have loaded, the amounts fall back to 0, while voucherDiscount has no
    // fallback.
    return {
      currency,
      subTotal: totals?.subtotal_incl_tax ?? 0,
      discount: totals?.discount_amount ?? 0,
      delivery: totals?.shipping_incl_tax ?? 0,
      total: totals?.base_grand_total ?? 0,
      surcharge: getSegmentValue(totals, 'surcharge') ?? 0,
      payable: hasIlvoRedemption && typeof payable === 'number' ? payable : null,
      voucherDiscount: getSegmentValue(totals, 'voucher_discount'),
    };
  },
);

export const selectGrandTotal = (state: RootState) =>
  selectSecureCheckoutTransformedTotals(state).total;

export const selectSecureCheckoutCashOnDeliverySurcharge = (state: RootState) =>
  selectSecureCheckoutTransformedTotals(state).surcharge;

/** What cash on delivery would add, known before it is chosen. */
export const selectSecureCheckoutCashOnDeliverySurchargeAmount = (state: RootState) =>
  selectAggregatedExtras(state)?.surcharge?.amount ?? 0;

/** What points leave for an eGift card to pay; empty for a total of 0. */
export function selectSecureCheckoutFinalPrice(state: RootState) {
  // A total of 120 with a surcharge of 10 and 30 in points gives '80'. Points that cover a total
  // of 50 in full give '0', which differs from the empty string for a total of 0.
  const { total, surcharge } = selectSecureCheckoutTransformedTotals(state);
  const points = getIlvoPaymentTotal(selectAggregatedInformationTotals(state));
  return total ? String(withoutNoise(total - surcharge - points)) : '';
}

/**
 * The message is indexed by language, and just these two keys are read; other languages get
 * undefined.
 */
export function selectVatInfo(state: RootState) {
  const language = selectLanguage(state);
  return language === 'en' || language === 'ar'
    ? selectAppVatMessage(state)?.[language]
    : undefined;
}
